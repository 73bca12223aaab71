export { NavigationService } from './navigation-service';
export type { Navigation, RouteName, RouteParams, ScreenProps } from './routes';
export { getRouteMapWeblink } from './web-links';
