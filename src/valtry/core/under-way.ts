let running = 0;

/** Whether something is on its way that a restart of the app would cut short. */
export const isUnderWay = () => running > 0;

/** For what may go on after its screen has gone. Gives the function that notes its end. */
export function noteStart() {
  running += 1;
  return () => void (running -= 1);
}
