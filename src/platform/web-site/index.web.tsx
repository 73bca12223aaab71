import type { WebSiteProps } from './types';

const FILL = { flex: 1, width: '100%', border: 0 };

/** Fills its parent. */
export const WebSite = ({ uri, title }: WebSiteProps) => (
  <iframe data-testid="web-site" src={uri} style={FILL} title={title} />
);
