import { ClientConfiguration } from './config';
import { sendCatchError } from './error-actions';

/**
 * For a failure from which the app goes on by itself: tells the developers and gives `instead`.
 * `askForTime().catch(report('asking for the time', NaN))`. A catch that doesn't need it says why.
 */
export const report =
  <Instead = void>(task: string, instead?: Instead) =>
  (error: unknown): Instead => {
    const { getStoreEmitter, getDispatch } = ClientConfiguration.getInstance();
    // Before the store there is nobody to tell.
    if (getStoreEmitter()) getDispatch()(sendCatchError(error, task));
    return instead as Instead;
  };
