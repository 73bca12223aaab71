import { StepScreenRegister } from '../constants/sign-up-steps';

export const delay = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

export const hasProps = (value: unknown) =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  Object.keys(value).length > 0;

// No screen uses these at the moment.

/** How far the sign-up wizard has come, in whole percent. */
export function calculateStepRegister(step: string) {
  const steps = Object.keys(StepScreenRegister);
  const position = Math.max(steps.indexOf(step), 0) + 1;
  return Math.floor((position * 100) / steps.length);
}

/** What the first record says wins. */
export const mergeObjects = <A extends object, B extends object>(first: A, second: B): B & A => ({
  ...second,
  ...first,
});
