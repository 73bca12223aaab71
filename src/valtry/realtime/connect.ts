import type { Element } from '@xmpp/client';
import { buffers, channel, type Channel } from 'redux-saga';

import { readSession } from '../core/stored-session';
import { memberOf } from './addresses';
import { ChatConnection, type ChatEvent } from './connection';
import { getXmppClient, setXmppClient } from './current-connection';
import { outbox } from './outbox';

/** A connection with what arrives on it, in order and complete. */
export interface Line {
  connection: ChatConnection;
  events: Channel<ChatEvent>;
  /** Resolves when the member signs out. */
  closed: Promise<void>;
}

/** Each connection that is opened; the reader takes them from here. */
export const openedLines = channel<Line>(buffers.expanding());

/**
 * Opens the chat connection of the signed-in member, or wakes the one that is there. Gives null
 * when nobody is signed in.
 */
export async function xmppConnect(): Promise<ChatConnection | null> {
  const session = await readSession();
  if (!session) return null;
  const uuid = String(session.uuid);
  const held = getXmppClient();
  if (held?.member === uuid) {
    void held.start();
    return held;
  }
  held?.close();
  const line = openLine(uuid);
  setXmppClient(line.connection);
  outbox.open(line.connection);
  openedLines.put(line);
  void line.connection.start();
  return line.connection;
}

/** A partner who is away gets the message later; everything else sent back is refused. */
const isRefusal = (stanza: Element) =>
  stanza.attrs.type === 'error' &&
  !['service-unavailable', 'recipient-unavailable'].some((condition) =>
    stanza.getChild('error')?.getChild(condition),
  );

function openLine(member: string): Line {
  const events = channel<ChatEvent>(buffers.expanding());
  let end = () => {};
  const closed = new Promise<void>((resolve) => (end = resolve));
  const connection: ChatConnection = new ChatConnection(member, (event) => {
    if ('status' in event) outbox.follow(connection);
    else if ('stanza' in event && isRefusal(event.stanza)) {
      outbox.refuse(memberOf(event.stanza.attrs.from));
    }
    events.put(event);
    if (connection.isClosed) end();
  });
  return { connection, events, closed };
}

/** For the developer menu. */
export const stopXmpp = async () => getXmppClient()?.stop();
export const startXmpp = async () => getXmppClient()?.start();
