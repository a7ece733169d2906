import { entryIds, wornIds } from '../items/ids'
import { flagOf, isTool, items } from '../items'
import type { Visit } from '../game/visit'

/** Updates the numbers in the menu's header and on the status page, and the health on the menu button. */
export function showNumbers({ records, phone: { pictures } }: Visit) {
  const { objExp, objHealthChar, objMoney, objStatus, objWeight } = records
  const texts = {
    level: objExp.lvlNumber,
    exp: objExp.expNumber,
    'max-exp': objExp.maxExpNumber,
    health: objHealthChar.healthNumber,
    'btn-menu4': objHealthChar.healthNumber,
    'max-health': objStatus.maxHealthNumber,
    weight: objWeight.weightNumber,
    'max-weight': objWeight.maxWeightNumber,
    money: objMoney.moneyNumber,
    'quantity-status-point': objStatus.statusPointNumber,
    'quantity-status_x5F_str': objStatus.strStatusNumber,
    'quantity-status_x5F_agi': objStatus.agiStatusNumber,
    'quantity-status_x5F_vit': objStatus.vitStatusNumber,
    'quantity-need-status_x5F_str': objStatus.strStatusNeedNumber,
    'quantity-need-status_x5F_agi': objStatus.agiStatusNeedNumber,
    'quantity-need-status_x5F_vit': objStatus.vitStatusNeedNumber,
    'quantity-atk-exes_1_': objStatus.strAtkNumber + objStatus.exesAtkNumber,
    'quantity-atk-hacks': objStatus.strAtkNumber + objStatus.hacksAtkNumber,
    'quantity-def': objStatus.quantityDefNumber,
    'quantity-aspd': objStatus.quantityAspdNumber,
    'quantity-mspd': objStatus.quantityMspdNumber,
    'quantity-reg': objStatus.quantityRegNumber,
  }
  for (const [id, number] of Object.entries(texts)) pictures.write(id, number)
}

/** Updates the menu's lists: an entry for each item that the hero has, with its count. */
export function showBag({ records: { objItemsNumber }, phone: { pictures } }: Visit) {
  for (const item of items) {
    const { entry, count } = entryIds(item)
    const number = objItemsNumber[item.count]!
    pictures.show(entry, number > 0)
    if (number > 0) pictures.write(count, number)
  }
}

/**
 * Shows the quick-use button of the food that the player has chosen. The last piece hides the button but leaves the food
 * chosen, so calling this after each change would bring the button back.
 */
export function showQuickFood({ records, phone }: Visit) {
  for (const { kind, key } of items)
    if (kind === 'food') phone.pictures.show(`${key}-use`, records.objItemsPuton[flagOf(key)]!)
}

/** Shows the clothes that the hero wears, and his tool. */
export function showEquipment(visit: Visit) {
  const { records, phone } = visit
  for (const item of items) {
    if (!item.worn) continue
    const { piece, onPortrait } = wornIds(item)
    const isWorn = records.objItemsPuton[flagOf(item.key)]!
    phone.pictures.show(piece, isWorn)
    phone.pictures.show(onPortrait, isWorn)
  }
  showTool(visit)
}

/** Shows the tool in the hero's hand, and the button that switches to the other kind. */
export function showTool({ records: { objItemsPuton }, tool, phone: { pictures } }: Visit) {
  for (const item of items)
    if (isTool(item)) pictures.show(item.key, item.kind === tool && objItemsPuton[flagOf(item.key)]!)
  pictures.show('ex-choice', tool === 'hack')
  pictures.show('hack-choice', tool === 'ex')
}
