/**
 * This build carries no vendor's software for push, analytics and the like. The modules for them
 * speak to one server of our own instead, under `/lab`; without its address nothing is sent.
 */
export type Service =
  'push' | 'analytics' | 'attribution' | 'engagement' | 'remote-config' | 'consent';
