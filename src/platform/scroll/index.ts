export { CLIPPED } from './clipped';
export { keepSize } from './keep-size';
export { KeepPlace } from './KeepPlace';
export { PullToRefresh } from './PullToRefresh';
export { useScrollRest } from './use-scroll-rest';
