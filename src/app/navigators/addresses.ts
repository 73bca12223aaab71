import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';

import {
  homeScreens,
  otherScreens,
  registerScreens,
  type RouteParams,
} from '@/app/navigation/routes';

// "/cgu" is a page of the web site.
const toPath = (name: string) =>
  name === 'CGU' ? 'terms' : name.replace(/([a-z])([A-Z])/g, '$1-$2').toLowerCase();

/** These screens are about one member each. */
const ABOUT_A_MEMBER = ['Profile', 'Chat', 'SendSuperInvitation'];

const toAddress = (name: string) =>
  ABOUT_A_MEMBER.includes(name)
    ? { path: `${toPath(name)}/:uuid?`, parse: { uuid: Number } }
    : toPath(name);

const addressesOf = (names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, toAddress(name)]));

/** They tell of what has just happened: a reload, or the restart after a purchase, leaves them. */
const PASSING = [
  'CardPayment',
  'CongratulationPayment',
  'ApplyCodeSuccess',
  'PromoSubscription',
  'SalePromo',
  'EmailDuplicated',
];

const isPassing = (path: string) => PASSING.some((name) => path.includes(`/${toPath(name)}`));

const always = { UpdateVersion: 'update', Maintenance: 'maintenance', VPN: 'vpn' };

const signedIn = {
  initialRouteName: 'Main',
  screens: {
    Main: {
      initialRouteName: 'MainTab',
      screens: {
        MainTab: {
          screens: {
            Discovery: 'discovery',
            SearchTab: { screens: { Search: 'search' } },
            Messages: 'messages',
            Demandes: 'invitations',
            MyAccount: 'my-account',
          },
        },
        ...addressesOf(otherScreens),
      },
    },
    ...always,
  },
} as const;

const signedOut = {
  initialRouteName: 'HomeStack',
  screens: {
    HomeStack: {
      initialRouteName: 'Home',
      screens: { ...addressesOf(homeScreens.filter((name) => name !== 'VPN')), Home: '' },
    },
    RegisterInfo: { path: 'sign-up', screens: addressesOf(registerScreens) },
    Contact: 'contact',
    ...always,
  },
} as const;

/** Steps that build on the answers before them, which a page that is opened anew doesn't have. */
const LATER_STEPS = [
  'AddFirstnameSpecial',
  'BirthdayForm',
  'OriginForm',
  'FromForm',
  'CountryForm',
  'CityForm',
  'GoogleApplePage',
  'sign-up',
];

const isLaterStep = (path: string) => LATER_STEPS.map(toPath).includes(path.split(/[/?]/)[1]);

const ABOVE_MESSAGES = ['Chat', 'ServiceMessage', 'EphemeralPicture'];

/** The way back from a conversation leads to the list of them, also after a reload. */
const readAddress: typeof getStateFromPath = (path, options) => {
  const state = getStateFromPath(path, options);
  const [tabs, above] = state?.routes[0].state?.routes ?? [];
  if (above && ABOVE_MESSAGES.includes(above.name))
    Object.assign(tabs, { state: { routes: [{ name: 'Messages' }] } });
  if (above?.name === 'Chat') {
    const { uuid } = (above.params ?? {}) as { uuid?: number };
    Object.assign(above, { params: { uuid, isAddressed: true } });
  }
  return state;
};

/**
 * In a browser each screen has its own address. Of its parameters only a member's id shows there:
 * the others may be names, or whole profiles. A phone knows nothing of these addresses.
 */
export const getAddresses = (isSignedIn: boolean): LinkingOptions<RouteParams> => ({
  prefixes: [],
  config: (isSignedIn ? signedIn : signedOut) as { screens: PathConfigMap<RouteParams> },
  // An address of the screens that aren't there now leads to the first one.
  getStateFromPath: (path, options) =>
    (path === '/' || isPassing(path)
      ? undefined
      : readAddress(isLaterStep(path) ? '/entity-form' : path, options)) ?? {
      routes: [{ name: isSignedIn ? 'Main' : 'HomeStack' }],
    },
  getPathFromState: (state, options) => getPathFromState(state, options).split('?')[0],
});
