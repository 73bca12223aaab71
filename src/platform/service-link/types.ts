/**
 * Where a build lacks a service's own module, a layer of ours speaks to the stand-in server,
 * under `/lab`. Without its address nothing is sent.
 */
export type Service =
  | 'push'
  | 'analytics'
  | 'crash-reports'
  | 'attribution'
  | 'engagement'
  | 'remote-config'
  | 'consent';
