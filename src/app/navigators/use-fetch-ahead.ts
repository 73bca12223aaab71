import { useEffect } from 'react';

import { features } from './features';

/** The first screen has the line and the processor to itself for so long. */
const HEAD_START = 1000;

const { main, login, signUp, developer, ...forMembers } = features;
const { messages, invitations, myAccount, profile, chat, ...others } = forMembers;

/** The tabs and what they lead to come before the legal texts and the like. */
const FOR_MEMBERS = [messages, invitations, myAccount, profile, chat, ...Object.values(others)];
const FOR_VISITORS = [signUp, login, main];

/** Quietly fetches what is likely to be opened next; one that fails is fetched when it is opened. */
export function useFetchAhead(isSignedIn: boolean) {
  useEffect(() => {
    let isWanted = true;
    const timer = setTimeout(async () => {
      for (const feature of isSignedIn ? FOR_MEMBERS : FOR_VISITORS)
        // It is fetched again, and a failure told, when the member asks for it.
        if (isWanted) await feature.load().catch(() => {});
    }, HEAD_START);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isSignedIn]);
}
