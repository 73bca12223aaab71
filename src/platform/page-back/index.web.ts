import type { PageBack } from './types';

// Browsers of before 2026 may lack it: there, Back and Forward change the page under what lies over it.
const { navigation } = window as { navigation?: Navigation };

/**
 * From the first page of a visit Back would leave the app at once, with whatever lies over that
 * page. So a visit begins with a floor beneath it; laid later, it would delete what lies ahead.
 * Browsers skip what was pushed without a press, but only until the member's first press.
 */
function layFloor(isReturn: boolean) {
  const { index } = navigation!.currentEntry!;
  const { [index - 1]: below, [index + 1]: ahead } = navigation!.entries();
  if (below?.sameDocument) return;
  if (!history.state) history.pushState(null, '');
  // Forward leads from elsewhere to the floor of the earlier visit. Where that was the last page of
  // it, Back does, and elsewhere lies ahead.
  else if (isReturn && ahead?.sameDocument) history.forward();
}

export const pageBack: PageBack = {
  listen(handler) {
    if (!navigation?.currentEntry) return;
    /** How far the browser is going back, or on if negative, and whether its own button leads there. */
    let steps = 0;
    let isPressed = false;
    /** The page that is being left. Its state has the id that the navigators know it by. */
    let left = { state: history.state, url: location.href };
    /** The page that was kept, until the browser is back on it. */
    let kept: number | undefined;

    const [visit] = performance.getEntriesByType('navigation') as [PerformanceNavigationTiming?];
    layFloor(visit?.type === 'back_forward');
    // A frame's pages, such as a bank's, lie in the history too: a step back would end among them.
    // The app's own steps lead from page to page.
    history.go = (steps = 0) => {
      const page = navigation.entries()[navigation.currentEntry!.index + steps];
      if (page) navigation.traverseTo(page.key).committed?.catch(() => {});
    };
    // The browser may have kept the whole page meanwhile, which then doesn't start again.
    window.addEventListener('pageshow', ({ persisted }) => persisted && layFloor(true));
    navigation.addEventListener('navigate', ({ navigationType, userInitiated, destination }) => {
      if (navigationType === 'replace') return;
      const isTraversal = navigationType === 'traverse';
      steps = isTraversal ? navigation.currentEntry!.index - destination.index : 0;
      isPressed = isTraversal && userInitiated;
      left = { state: history.state, url: location.href };
      if (navigationType === 'push') kept = undefined;
    });
    window.addEventListener('popstate', (event) => {
      const { index } = navigation.currentEntry!;
      // The floor takes after the page above it: where nothing lies beneath, the member stays there.
      if (steps === 1 && !history.state) history.replaceState(left.state, '', left.url);
      const isFloor = steps > 0 && history.state?.id === left.state?.id;
      if (kept === undefined && isPressed && handler()) kept = index + steps;
      // A second press may have led further back before the first was undone.
      if (kept === index) kept = undefined;
      else if (kept !== undefined) history.go(kept - index);
      else if (isFloor) history.back();
      else return;
      event.stopImmediatePropagation();
    });
  },
};
