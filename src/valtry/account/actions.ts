export * from './account-actions';
export * from './blocklist-actions';
export * from './preference-actions';
export * from './report-actions';
export * from './subscription-actions';
export * from './support-actions';
