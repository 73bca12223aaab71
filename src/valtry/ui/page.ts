import { getPageWidth } from '@/platform/page';

import { RES_MOBILE, RES_TABLET } from '../core/constants';

export { getClosest, isChrome, isSafari, lockBody } from '@/platform/page';

/** Whether the page has a width of that kind; a tablet's includes a phone's. Without a page, no. */
export function Responsive(kind: 'mobile' | 'tablet' | 'desktop'): boolean {
  const width = getPageWidth();
  if (width === undefined) return false;
  if (kind === 'desktop') return width > RES_TABLET;
  return width <= { mobile: RES_MOBILE, tablet: RES_TABLET }[kind];
}

/** The dot that shows the chat connection on a web page; null while it reconnects. */
export const getOnlineStateStyle = (isOnline?: boolean | null) => ({
  border: '1px solid white',
  backgroundColor: isOnline === null ? '#FFC620' : isOnline ? '#24CF5F' : '#FF0020',
  marginLeft: '1em',
});
