import type { ChatConnection } from './connection';

let connection: ChatConnection | null = null;

/** The member's connection to the chat server. It lies here so that reading it loads nothing. */
export const getXmppClient = () => connection;
export const setXmppClient = (opened: ChatConnection | null) => void (connection = opened);

export const getXmppStatus = () => connection?.status ?? 'offline';

/** Ends the connection for good, as signing out does. */
export async function closeXmpp() {
  connection?.close();
  connection = null;
}

export const disconnectXmpp = async () => connection?.drop();

/** A line may have died unnoticed while the phone slept. */
const CHECK_TIMEOUT_MS = 5_000;

/**
 * Spares a broken line the wait for its next attempt, and finds out whether a quiet one still
 * stands; one that was stopped stays away.
 */
export async function reconnectXmpp() {
  if (connection?.status === 'disconnect') await connection.start();
  else void connection?.ping(CHECK_TIMEOUT_MS);
  return connection;
}
