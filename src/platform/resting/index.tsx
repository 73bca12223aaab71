import type { RestingProps } from './types';

/** A phone's navigators put such screens aside themselves. */
export const Resting = ({ children }: RestingProps) => children;
