import type { Page } from '@playwright/test';

/** What React keeps of each thing that it draws. */
interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  flags: number;
  stateNode: unknown;
}

interface Watched {
  redraws?: { testId: string; inside: number; outside: number };
}

/** Lets React report its work to the page, as it does to its own tools. Before the app loads. */
export const watchRedraws = (page: Page) =>
  page.addInitScript(() => {
    const WAS_DRAWN = 1;
    function count(fiber: Fiber | null, isInside: boolean) {
      const { redraws } = globalThis as Watched;
      for (; fiber && redraws; fiber = fiber.sibling) {
        if (fiber.flags & WAS_DRAWN) redraws[isInside ? 'inside' : 'outside']++;
        const isIt = (fiber.stateNode as HTMLElement | null)?.dataset?.testid === redraws.testId;
        if (fiber.child !== fiber.alternate?.child) count(fiber.child, isInside || isIt);
      }
    }
    const tools = {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_: number, { current }: { current: Fiber }) => count(current, false),
    };
    Object.assign(globalThis, { __REACT_DEVTOOLS_GLOBAL_HOOK__: tools });
  });

/** How many components inside an element are drawn again while something is done. */
export async function countRedraws(page: Page, testId: string, act: () => Promise<unknown>) {
  await page.evaluate((id) => {
    (globalThis as Watched).redraws = { testId: id, inside: 0, outside: 0 };
  }, testId);
  await act();
  const { inside, outside } = await page.evaluate(() => {
    const { redraws } = globalThis as Watched;
    delete (globalThis as Watched).redraws;
    return redraws!;
  });
  if (!outside) throw new Error('React has reported no drawing at all');
  return inside;
}
