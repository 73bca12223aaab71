import { randomUUID } from 'node:crypto';

import type { WebSocket } from 'ws';

import { open } from '../http/server';
import type { Area } from '../areas/area';
import type { World } from '../world/world';

/** The outside services that a phone app speaks to: what they were told, and what they say. */
export class OutsideServices {
  /** Newest last. */
  readonly records: { service: string; at: Date; record: Record<string, unknown> }[] = [];
  remoteConfig: Record<string, string> = {};
  consent = { consentUuid: '', status: 'not_required', isGoogleVendor755: true };
  attribution = { campaign: '', network: 'organic' };
  /** Which member each push token belongs to, and on which device. */
  readonly pushTokens = new Map<string, { member: number; device?: string }>();
  /** Handed out and not used yet: each serves once. */
  readonly captchaTokens = new Set<string>();
  private readonly devices = new Map<WebSocket, string>();

  connect(socket: WebSocket, device: string) {
    this.devices.set(socket, device);
    socket.on('close', () => this.devices.delete(socket));
    socket.on('error', () => socket.terminate());
  }

  keep(service: string, record: Record<string, unknown>) {
    this.records.push({ service, at: new Date(), record });
    if (this.records.length > MOST_RECORDS) this.records.shift();
  }

  /** A push message to every device of a member. */
  push(to: number, message: PushMessage) {
    for (const [token, { member }] of this.pushTokens) {
      if (member === to) this.say({ service: 'push', ...message }, token.replace('stand-in-', ''));
    }
  }

  /** Whoever has signed in on that device by now loses them, too. */
  endPush(device: string) {
    for (const [token, owner] of this.pushTokens)
      if (owner.device === device) this.pushTokens.delete(token);
  }

  /** To one device, or to all that listen: `{ service: 'push', title, body, data, isTapped }`. */
  say(message: { service: string; [field: string]: unknown }, device?: string) {
    for (const [socket, id] of this.devices) {
      if (!device || id === device) socket.send(JSON.stringify(message));
    }
  }
}

interface PushMessage {
  title: string;
  body: string;
  /** Texts only: `filter`, `deeplink`, `userId`, `recipientId`, `threadId`. */
  data: Record<string, string>;
  /** As if the member had tapped it. */
  isTapped?: boolean;
}

const MOST_RECORDS = 2000;

export const serviceRoutes: Area = (app, { services }: World) => {
  for (const service of ['analytics', 'crash-reports', 'attribution', 'engagement']) {
    app.post<{ Body: Record<string, unknown> }>(`/lab/${service}`, open, ({ body }) => {
      services.keep(service, body);
      return {};
    });
  }
  app.get('/lab/remote-config', open, () => services.remoteConfig);
  app.get('/lab/consent', open, () => services.consent);
  app.post<{ Body: { isGiven: boolean } }>('/lab/consent', open, ({ body: { isGiven } }) => {
    const status = isGiven ? 'given' : 'refused';
    services.consent = { consentUuid: randomUUID(), status, isGoogleVendor755: isGiven };
    return {};
  });
  app.get('/lab/attribution', open, () => services.attribution);
  app.get('/lab/records', open, () => services.records);

  type Message = { Body: { service: string; device?: string } };
  app.post<Message>('/lab/say', open, ({ body: { device, ...message } }) => {
    if (message.service === 'remote-config' && 'values' in message) {
      Object.assign(services.remoteConfig, message.values);
    }
    services.say(message, device);
    return {};
  });
};
