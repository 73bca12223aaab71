import type { StoredKey } from '../storage';

/** A phone has the app open once. */
export const onChangeInOtherTab = (_name: StoredKey, _listener: () => void) => () => {};

export const inTurnOfTabs = <Result>(_name: string, task: () => Promise<Result>) => task();

const run = String(Date.now());

export const nameRun = () => run;

export const takeOverRun = async (_name: string) => {};
