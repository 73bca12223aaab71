import { screen } from '@testing-library/react-native';

import { ContactRequest, Utilisateur } from '@dmrdev/valtry';
import { ViewPopupProvider } from '@/app/components/menus/ViewPopupContext';
import type { Viewer } from '@/app/hooks/use-viewer';
import { renderInApp } from '@/app/testing/render-in-app';

import { InvitationCard } from './InvitationCard';

const from = new Utilisateur({ uuid: 2, name: 'Layla' });

test.each([
  ['', false, false],
  ['Salam', false, true],
  ['Salam', true, false],
])('her words "%s" are covered for a man, with a pass %s: %s', (message, isPremium, isCovered) => {
  const viewer = { isMan: true, isPremium } as Viewer;
  const item = new ContactRequest({ id: 1, initBy: 2, from, message });
  renderInApp(
    <ViewPopupProvider>
      <InvitationCard actions={{} as never} item={item} viewer={viewer} />
    </ViewPopupProvider>,
  );
  const words = screen.getByText(/^liked_your_profile/, { includeHiddenElements: true });
  expect(words.props['aria-hidden'] ?? false).toBe(isCovered);
  expect(Boolean(screen.queryByText(/^read_message/i))).toBe(isCovered);
});
