import { flagOf, type Item, items, type Tool } from '../game/items'
import { type Handler, save, type Screen } from '../game/screen'
import { showTool } from './look'

/** The worn tool of a kind. */
export const wornTool = ({ records }: Screen, tool: Tool): Item | undefined =>
  items.find((item) => item.kind === tool && records.objItemsPuton[flagOf(item.key)])

/** A hit does the damage of the tool that is chosen, not of the better one. */
export function setDamage({ records: { objStatus }, tool }: Screen) {
  objStatus.charDamage = objStatus.strAtkNumber + (tool === 'ex' ? objStatus.exesAtkNumber : objStatus.hacksAtkNumber)
}

/** The tool that one has at the arrival: the one chosen last, or else one that is worn. */
export function toolAtArrival(screen: Screen): Tool {
  const { choiceWeaponFlag } = screen.records.objChoiceWeapon
  return choiceWeaponFlag ?? (wornTool(screen, 'ex') && !wornTool(screen, 'hack') ? 'ex' : 'hack')
}

/** The button beside the thumb that changes the tool in hand. */
export const choiceWeaponFun: Handler = (screen, id) => {
  const tool = id === 'btn-ex-choice' ? 'ex' : id === 'btn-hack-choice' ? 'hack' : undefined
  if (!tool) return
  screen.tool = tool
  screen.records.objChoiceWeapon.choiceWeaponFlag = tool
  setDamage(screen)
  showTool(screen)
  save(screen, 'objStatus', 'objChoiceWeapon')
}
