import { flagOf, type Item, items, type Tool } from '../items'
import { type Handler, save, type Visit } from '../game/visit'
import { showTool } from './look'

/** The worn tool of a kind. */
export const wornTool = ({ records }: Visit, tool: Tool): Item | undefined =>
  items.find((item) => item.kind === tool && records.objItemsPuton[flagOf(item.key)])

/** A hit does the damage of the tool that is chosen, not of the better one. */
export function setDamage({ records: { objStatus }, tool }: Visit) {
  objStatus.charDamage = objStatus.strAtkNumber + (tool === 'ex' ? objStatus.exesAtkNumber : objStatus.hacksAtkNumber)
}

/** The tool that one has at the arrival: the one chosen last, or else one that is worn. */
export function toolAtArrival(visit: Visit): Tool {
  const { choiceWeaponFlag } = visit.records.objChoiceWeapon
  return choiceWeaponFlag ?? (wornTool(visit, 'ex') && !wornTool(visit, 'hack') ? 'ex' : 'hack')
}

/** The button beside the thumb that changes the tool in hand. */
export const choiceWeaponFun: Handler = (visit, id) => {
  const tool = id === 'btn-ex-choice' ? 'ex' : id === 'btn-hack-choice' ? 'hack' : undefined
  if (!tool) return
  visit.tool = tool
  visit.records.objChoiceWeapon.choiceWeaponFlag = tool
  setDamage(visit)
  showTool(visit)
  save(visit, 'objStatus', 'objChoiceWeapon')
}
