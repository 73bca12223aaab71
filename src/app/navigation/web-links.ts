/** The screens behind the paths of the service's web pages. */
export const ROUTE_MAP_WEBLINK: Readonly<Record<string, string>> = {
  '/login': 'Home',
  '/forgot-password': 'ForgotPassword',
  '/inscription/entityForm': 'EntityForm',
  '/registration/entity-form': 'EntityForm',
  '/registration/gender': 'EntityForm',
  '/cgu': 'CGU',
  '/charte-vie-privee': 'Privacy',
  '/mentions-legales': 'LegalNotice',
  '/legal-notices': 'LegalNotice',
  '/main/my-account/parameters': 'Settings',
  '/main/contact-requests': 'Demandes',
  '/main/messages': 'Messages',
  '/main/my-account/my-profile': 'MyAccount',
  '/main/notifications': 'Notifications',
};

export const getRouteMapWeblink = (path: string) =>
  Object.hasOwn(ROUTE_MAP_WEBLINK, path) ? ROUTE_MAP_WEBLINK[path] : '';
