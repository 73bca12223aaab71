export { CLIPPED } from './clipped';
export { keepSize } from './keep-size';
export { PullToRefresh } from './PullToRefresh';
export { useScrollRest } from './use-scroll-rest';
