import { randomUUID } from 'node:crypto';

import { createElement as xml, parse, type Element } from 'ltx';
import { WebSocket } from 'ws';

import { withPictureHost } from '../http/server';
import type { Line } from './line';
import { NS } from './namespaces';

/** What a device needs from the chat server. */
export interface Switchboard {
  signIn(uuid: number, password: string): boolean;
  lineOf(uuid: number): Line;
  /** The device has its address from now on. */
  joined(device: Device): void;
  receive(device: Device, stanza: Element): void;
  left(device: Device): void;
}

/** One connection of a member: XMPP over WebSocket, one element in each frame. */
export class Device {
  uuid = 0;
  resource = '';
  domain = 'localhost';
  isAvailable = false;
  wantsCarbons = false;
  /** Offered as real servers do, but not played through: a test only sees who asked for it. */
  wantsStreamManagement = false;

  constructor(
    private readonly socket: WebSocket,
    private readonly switchboard: Switchboard,
    /** By which the device reaches pictures: "http://localhost:8080". */
    private readonly host: string,
  ) {
    socket.on('message', (data: Buffer) => this.later(() => this.read(data.toString())));
    socket.on('close', () => switchboard.left(this));
  }

  get address(): string {
    return `${this.uuid}@${this.domain}/${this.resource}`;
  }

  addressOf(uuid: number): string {
    return `${uuid}@${this.domain}`;
  }

  send(element: Element) {
    this.later(() => {
      if (this.socket.readyState === WebSocket.OPEN) this.socket.send(element.toString());
    });
  }

  /** JSON that travels in a stanza, with picture addresses that this device can open. */
  json(value: object): string {
    return withPictureHost(JSON.stringify(value), this.host);
  }

  /** As when a phone loses its network: no farewell. */
  cut() {
    this.socket.terminate();
  }

  /** Another device has taken its name. */
  displace() {
    const conflict = xml('conflict', { xmlns: NS.streamErrors });
    this.send(xml('stream:error', { 'xmlns:stream': NS.streams }, conflict));
    this.close();
  }

  /** A member's line may be slow or dead, for tests. */
  private later(run: () => void) {
    const { delayMs, isSilent } = this.switchboard.lineOf(this.uuid);
    if (isSilent) return;
    if (delayMs > 0) setTimeout(run, delayMs);
    else run();
  }

  private read(text: string) {
    try {
      this.handle(parse(text));
    } catch {
      // What can't be read costs this frame, not the server.
    }
  }

  private handle(element: Element) {
    if (element.is('open', NS.framing)) this.open(element);
    else if (element.is('close', NS.framing)) this.close();
    else if (element.is('auth', NS.sasl)) this.authenticate(element);
    else if (this.uuid === 0) this.socket.close();
    else if (element.is('iq')) this.answer(element);
    else if (this.resource === '') this.socket.close();
    else if (element.is('enable', NS.management)) this.manageStream();
    else if (element.is('presence')) this.isAvailable = element.attrs.type !== 'unavailable';
    else this.switchboard.receive(this, element);
  }

  private close() {
    this.send(xml('close', { xmlns: NS.framing }));
    this.later(() => this.socket.close());
  }

  private open({ attrs }: Element) {
    this.domain = attrs.to ?? this.domain;
    this.send(xml('open', { xmlns: NS.framing, from: this.domain, id: 's1', version: '1.0' }));
    const features =
      this.uuid === 0
        ? [xml('mechanisms', { xmlns: NS.sasl }, xml('mechanism', null, 'PLAIN'))]
        : [xml('bind', { xmlns: NS.bind }), xml('sm', { xmlns: NS.management })];
    this.send(xml('stream:features', { 'xmlns:stream': NS.streams }, ...features));
  }

  private manageStream() {
    this.wantsStreamManagement = true;
    this.send(xml('enabled', { xmlns: NS.management }));
  }

  private authenticate(element: Element) {
    const [, name = '', password = ''] = Buffer.from(element.text(), 'base64')
      .toString()
      .split('\0');
    const uuid = Number(name);
    if (this.switchboard.lineOf(uuid).isClosed) return this.cut();
    if (element.attrs.mechanism === 'PLAIN' && this.switchboard.signIn(uuid, password)) {
      this.uuid = uuid;
      this.send(xml('success', { xmlns: NS.sasl }));
    } else {
      this.send(xml('failure', { xmlns: NS.sasl }, xml('not-authorized')));
    }
  }

  private answer(iq: Element) {
    const bind = iq.getChild('bind', NS.bind);
    if (bind) {
      this.resource = bind.getChildText('resource') || randomUUID();
      this.switchboard.joined(this);
      this.reply(iq, xml('bind', { xmlns: NS.bind }, xml('jid', null, this.address)));
    } else if (iq.getChild('enable', NS.carbons)) {
      this.wantsCarbons = true;
      this.reply(iq);
    } else if (iq.getChild('ping', NS.ping)) {
      this.reply(iq);
    } else if (iq.attrs.type === 'get' || iq.attrs.type === 'set') {
      const condition = xml('service-unavailable', { xmlns: NS.stanzas });
      this.reply(iq, xml('error', { type: 'cancel' }, condition), 'error');
    }
  }

  private reply({ attrs }: Element, child?: Element, type = 'result') {
    const header = { xmlns: NS.client, type, id: attrs.id, to: this.address };
    this.send(xml('iq', header, ...(child ? [child] : [])));
  }
}
