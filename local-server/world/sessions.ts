import { randomBytes } from 'node:crypto';

/** Requests overlap with a renewal, so that the replaced token stays good for a moment. */
const GRACE_MS = 60_000;

export interface Session {
  uuid: number;
  puk: string;
  token: string;
  /** The token of the sign-in, which all its renewals share. */
  signIn: string;
  /** Set once the session was renewed: the end of its time of grace. */
  replacedUntil?: number;
}

export const newPuk = () => randomBytes(16).toString('hex');
const newToken = () => randomBytes(32).toString('hex');

export class Sessions {
  private readonly byCredentials = new Map<string, Session>();

  open(uuid: number, puk: string, signIn?: string): Session {
    const token = newToken();
    const session = { uuid, puk, token, signIn: signIn ?? token };
    this.byCredentials.set(credentials(puk, token), session);
    return session;
  }

  renew(old: Session): Session {
    old.replacedUntil = Date.now() + GRACE_MS;
    return this.open(old.uuid, old.puk, old.signIn);
  }

  find(puk: string, token: string): Session | undefined {
    const session = this.byCredentials.get(credentials(puk, token));
    if (!session?.replacedUntil || session.replacedUntil > Date.now()) return session;
    this.close(session);
    return undefined;
  }

  /** The chat server takes only a session that hasn't been replaced. */
  findCurrent(uuid: number, password: string): Session | undefined {
    const session = this.byCredentials.get(password);
    return session?.uuid === uuid && !session.replacedUntil ? session : undefined;
  }

  /** The password changed: this session goes on, also if it is being renewed; the others end. */
  keepOnly({ uuid, signIn }: Session) {
    for (const session of this.byCredentials.values()) {
      if (session.uuid === uuid && session.signIn !== signIn) this.close(session);
    }
  }

  close(session: Session) {
    this.byCredentials.delete(credentials(session.puk, session.token));
  }

  closeAll(uuid: number) {
    for (const session of this.byCredentials.values()) {
      if (session.uuid === uuid) this.close(session);
    }
  }
}

/** The same text is the member's chat password. */
const credentials = (puk: string, token: string) => `${puk},${token}`;
