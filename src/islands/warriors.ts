type Part = [id: string, look: string]

/** What trembles of each of the three warriors, as long as it bears its look. The drawing numbers their arms so. */
export const warriors: Record<'left' | 'right' | 'spear', Part>[] = [
  { arm: 11, spear: 'spear1' },
  { arm: 10, spear: 'spear2_1_' },
  { arm: 9, spear: 'spear3' },
].map(({ arm, spear }, i) => ({
  left: [`left_x5F_arm_${arm}_`, `left-arm-warrior${i + 1}`],
  right: [`right_x5F_arm_${arm}_`, `right-arm-warrior${i + 1}`],
  spear: [spear, `spear${i + 1}`],
}))
