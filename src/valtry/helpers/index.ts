/** The library's small functions, as callers outside know them. */
export { checkMaintenance, getStringVariables, mergeProxy } from '../core/urls';
export { getBlurredImageUri } from '../members/blurred-image';
export { isLimitVisit, updateVisit } from '../members/visits';
export { compareLastMessage, optionSendOtherDevice } from '../messages/last-message';
export * from './check-pass';
export * from './criteria';
export * from './round';
export * from './text';
export * from './time';
export * from './units';
export * from './validators';
