export { CLIPPED } from './clipped';
export { keepSize } from './keep-size';
export { PullToRefresh } from './PullToRefresh';
export { useKeepPlace } from './use-keep-place';
export { useScrollRest } from './use-scroll-rest';
