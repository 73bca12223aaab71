import dayjs from 'dayjs';

import { ContactRequest, Utilisateur } from '@dmrdev/valtry';

import {
  groupReceived,
  groupRefused,
  isRecentRefusal,
  orderReceived,
  SUPER_TITLE,
  type Row,
} from './rows';

jest.useFakeTimers({ now: new Date(2026, 2, 31, 12) });

function invitation(id: number, daysAgo: number, fields: Partial<ContactRequest> = {}) {
  const date = dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD HH:mm:ss');
  const from = new Utilisateur({ uuid: id });
  return new ContactRequest({ id, from, dateCreated: date, dateUpdated: date, ...fields });
}

const read = (rows: Row[]) => rows.map((row) => ('title' in row ? row.title : row.invitation.id));

it('puts super invitations first, except for a man’s own, and the others under their days', () => {
  const received = [
    invitation(1, 2),
    invitation(2, 0),
    invitation(3, 2, { isSuper: true, initBy: 1 }),
    invitation(4, 9, { isSuper: true, initBy: 2 }),
    invitation(5, 0, { from: undefined }),
  ];
  const [hers, his] = [false, true].map((isMan) =>
    groupReceived(orderReceived(received, isMan), isMan, Date.now()),
  );
  expect(read(hers)).toEqual([SUPER_TITLE, 3, 4, 'today', 2, '29/03/2026', 1]);
  expect(read(his)).toEqual([SUPER_TITLE, 4, '29/03/2026', 3, 'today', 2, '29/03/2026', 1]);
  expect(new Set(his.map(({ key }) => key)).size).toBe(his.length);
});

it('puts whom he asked long ago under the day on which she accepted', () => {
  const { dateUpdated } = invitation(0, 0);
  const asked = [invitation(1, 1, { initBy: 2 }), invitation(2, 60, { initBy: 1, dateUpdated })];
  const rows = groupReceived(orderReceived(asked, true), true, Date.now());
  expect(read(rows)).toEqual(['today', 2, '30/03/2026', 1]);
});

it('shows five refusals at most, each day once', () => {
  const refused = [0, 1, 0, 0, 1, 0].map((days, i) => invitation(i + 1, days));
  refused[3].dateUpdated = '';
  expect(read(groupRefused(refused, Date.now()))).toEqual(['today', 1, 3, '30/03/2026', 2, 5]);
});

it('offers the refusals for thirty days', () => {
  const latest = [invitation(1, 30), invitation(1, 31), undefined];
  expect(latest.map(isRecentRefusal)).toEqual([true, false, false]);
});
