import type { PageBack } from './types';

// Browsers of before 2026 may lack it: there, Back changes the page under what lies over it.
const { navigation } = window as { navigation?: Navigation };

export const pageBack: PageBack = {
  listen(handler) {
    /** How far the browser's own button is leading back. */
    let steps = 0;
    /** The page that was kept, until the browser is back on it. */
    let kept: number | undefined;

    navigation?.addEventListener('navigate', ({ navigationType, userInitiated, destination }) => {
      const isPressed = navigationType === 'traverse' && userInitiated;
      steps = isPressed ? navigation.currentEntry!.index - destination.index : 0;
      if (navigationType === 'push') kept = undefined;
    });
    window.addEventListener('popstate', (event) => {
      const index = navigation?.currentEntry?.index ?? 0;
      if (kept === undefined && steps > 0 && handler()) kept = index + steps;
      // A second press may have led further back before the first was undone.
      if (kept === index) kept = undefined;
      else if (kept !== undefined) history.go(kept - index);
      else if (steps > 0 && history.state?.isFloor) history.back();
      else return;
      event.stopImmediatePropagation();
    });
  },
  /** From the first page of a visit Back would leave the app at once. So it gets a floor beneath. */
  hold() {
    if (!navigation?.currentEntry || navigation.canGoForward) return;
    const below = navigation.entries()[navigation.currentEntry.index - 1];
    if (below?.sameDocument) return;
    const { state } = history;
    history.replaceState({ ...state, isFloor: true }, '');
    history.pushState(state, '');
  },
};
