export const PLAN_NAMES = {
  plus: 'description_4_choose_plan_subcriptions',
  elite: 'description_5_choose_plan_subcriptions',
} as const;
