import { FIRST_NEW_MEMBER, type Member } from '../world/member';

/** Members to sign in as, in development and in tests. `premium` says who has bought a pass. */
export const testAccounts = {
  adam: { login: 'adam@example.com', password: 'salaam123', entity: 1, premium: true },
  yusuf: { login: 'yusuf@example.com', password: 'salaam123', entity: 1, premium: false },
  layla: { login: 'layla@example.com', password: 'salaam123', entity: 2, premium: true },
  sara: { login: 'sara@example.com', password: 'salaam123', entity: 2, premium: false },
} as const;

export type TestAccount = keyof typeof testAccounts;

/** The test accounts are numbered from here on. */
export const FIRST_TEST_ACCOUNT = 1001;

/** A test account or a new member: somebody in front of a screen speaks for them. */
export const isPlayed = ({ uuid }: Member) =>
  uuid < FIRST_TEST_ACCOUNT + Object.keys(testAccounts).length || uuid > FIRST_NEW_MEMBER;
