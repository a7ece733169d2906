import { flagOf, type Item, items, type Tool } from '../items'
import { type Handler, save, type Visit } from '../game/visit'
import { showTool } from './look'

/** The ax or pickaxe that the hero has put on. */
export const wornTool = ({ records }: Visit, tool: Tool): Item | undefined =>
  items.find((item) => item.kind === tool && records.objItemsPuton[flagOf(item.key)])

/** Updates the damage of a hit from the hero's strength and the tool that is in use. */
export function setDamage({ records: { objStatus }, tool }: Visit) {
  objStatus.charDamage = objStatus.strAtkNumber + (tool === 'ex' ? objStatus.exesAtkNumber : objStatus.hacksAtkNumber)
}

/** The tool in use when an island opens: the last choice, or else a tool that the hero has put on. */
export function toolAtArrival(visit: Visit): Tool {
  const { choiceWeaponFlag } = visit.records.objChoiceWeapon
  return choiceWeaponFlag ?? (wornTool(visit, 'ex') && !wornTool(visit, 'hack') ? 'ex' : 'hack')
}

/** The buttons that switch between ax and pickaxe. */
export const choiceWeaponFun: Handler = (visit, id) => {
  const tool = id === 'btn-ex-choice' ? 'ex' : id === 'btn-hack-choice' ? 'hack' : undefined
  if (!tool) return
  visit.tool = tool
  visit.records.objChoiceWeapon.choiceWeaponFlag = tool
  setDamage(visit)
  showTool(visit)
  save(visit, 'objStatus', 'objChoiceWeapon')
}
