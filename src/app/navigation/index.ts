// For callers outside; screens import `navigation-service` and `routes` themselves.
export { Navigation } from './Navigation';
export { NavigationService } from './navigation-service';
export { getRouteMapWeblink } from './web-links';
