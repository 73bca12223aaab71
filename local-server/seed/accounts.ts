/** Members to sign in as, in development and in tests. */
export const testAccounts = {
  adam: { login: 'adam@example.com', password: 'salaam123', entity: 1, premium: true },
  yusuf: { login: 'yusuf@example.com', password: 'salaam123', entity: 1, premium: false },
  layla: { login: 'layla@example.com', password: 'salaam123', entity: 2, premium: true },
  sara: { login: 'sara@example.com', password: 'salaam123', entity: 2, premium: false },
} as const;

export type TestAccount = keyof typeof testAccounts;
