/*
 * Keeps track of which devices each member has connected and builds the XML stanzas that reach
 * them. What the service says and what members send both end in the private `deliver`, which
 * builds a stanza anew for each device, because addresses and JSON depend on the device. A stanza
 * from a device is read into a checked form first and then forwarded, unless bodies are passed on
 * as they are.
 */
import { createElement as xml, type Element } from 'ltx';
import type { WebSocket } from 'ws';

import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import type { Post } from '../world/post';
import type { World } from '../world/world';
import { Device, type Switchboard } from './device';
import { goodLine, type Line } from './line';
import { readStanza, type Forwarded } from './member-stanzas';
import { NS } from './namespaces';

/** Carries messages between members' devices, and the service's events to them. */
export class ChatServer implements Post, Switchboard {
  /** Passes on whatever a member sends, vouching only for the sender, as a plain server does. */
  passesBodiesOn = false;
  private readonly devices = new Map<number, Set<Device>>();
  /**
   * Holds only members whose line was changed; the others have `goodLine`.
   */
  private readonly lines = new Map<number, Line>();

  constructor(private readonly world: World) {}

  accept(socket: WebSocket, host: string) {
    new Device(socket, this, host);
  }

  // For tests and the lab page.

  /** Changes how good a member's connection is. Closing it cuts the devices, too. */
  setLine(uuid: number, change: Partial<Line>) {
    const line = { ...this.lineOf(uuid), ...change };
    // Stored before the cut, so a device that comes back at once already finds the line closed.
    this.lines.set(uuid, line);
    if (line.isClosed) this.cut(uuid);
  }

  cut(uuid: number) {
    // Goes over a copy, as a device that is cut may leave the set meanwhile.
    for (const device of [...this.devicesOf(uuid)]) device.cut();
  }

  /** A device hears what is sent only from its first presence on, a moment after its sign-in. */
  reaches(uuid: number): boolean {
    return [...this.devicesOf(uuid)].some((device) => device.isAvailable);
  }

  devicesOf(uuid: number): Set<Device> {
    // For an unknown member this is a new set that isn't stored, so adding to it has no effect
    // unless it is put into the map, as `joined` does.
    return this.devices.get(uuid) ?? new Set();
  }

  // What the service says.

  event(to: number, event: object) {
    // The item's id is drawn inside the builder, so two devices get the same event under different
    // ids.
    this.deliver(to, (device) => {
      const json = xml('json', { xmlns: NS.json }, device.json(event));
      const item = xml('item', { id: String(this.world.nextId()) }, json);
      const items = xml('items', { node: 'events' }, item);
      const type = (event as { type?: string }).type === 'call_request' ? 'headline' : undefined;
      return xml(
        'message',
        { xmlns: NS.client, type, from: device.domain, to: device.addressOf(to) },
        xml('event', { xmlns: NS.events }, items),
      );
    });
  }

  chat({ from, to, threadId, json, resource }: Parameters<Post['chat']>[0]) {
    // With a `resource` the message goes to that one device of the member instead of to all.
    this.deliver(
      to,
      (device) => chatStanza(device, from, to, device.json(json), threadId),
      (device) => !resource || device.resource === resource,
    );
  }

  control(to: number, order: { type: string }) {
    const json = { body: '', ...order };
    this.deliver(to, (device) =>
      xml(
        'message',
        { xmlns: NS.client, type: 'chat', from: device.domain, to: device.addressOf(to) },
        xml('body', null, device.json(json)),
      ),
    );
  }

  // What devices do.

  signIn(uuid: number, password: string): boolean {
    return this.world.sessions.findCurrent(uuid, password) !== undefined;
  }

  lineOf(uuid: number): Line {
    return this.lines.get(uuid) ?? goodLine;
  }

  joined(device: Device) {
    // Keeps a resource unique among a member's devices: one that signs in again displaces its
    // earlier connection, which would otherwise get each message as well.
    for (const other of this.devicesOf(device.uuid)) {
      if (other !== device && other.resource === device.resource) other.displace();
    }
    this.devices.set(device.uuid, this.devicesOf(device.uuid).add(device));
  }

  left(device: Device) {
    this.devices.get(device.uuid)?.delete(device);
  }

  receive(device: Device, stanza: Element) {
    const from = this.world.members.get(device.uuid) as Member;
    // The member's number is the part before the @, so "12@host/phone" gives "12".
    const to = this.world.member(stanza.attrs.to?.split('@')[0]);
    this.world.seen(from);
    if (this.passesBodiesOn && to) return this.passOn(device, to.uuid, stanza);
    let forwarded: Forwarded | undefined;
    try {
      forwarded = to && stanza.is('message') ? readStanza(this.world, from, to, stanza) : undefined;
    } catch (error) {
      // A refusal is an ordinary outcome and stays quiet, while other errors are logged. Either
      // way nothing is forwarded, and the connection goes on.
      if (!(error instanceof Refusal)) console.error(error);
    }
    if (!forwarded || !to) {
      // Only a chat message gets an error back; other stanzas that can't be forwarded are dropped
      // silently.
      if (stanza.attrs.type === 'chat') refuse(device, stanza);
      return;
    }
    this.forward(device, to.uuid, forwarded);
  }

  private passOn(sender: Device, to: number, stanza: Element) {
    // Whatever sender the stanza claimed is overwritten with the device's own address; the rest
    // stays as it was written.
    Object.assign(stanza.attrs, { xmlns: NS.client, from: sender.address });
    this.deliver(to, () => stanza);
  }

  private forward(sender: Device, to: number, { type, id, json, threadId, child }: Forwarded) {
    if (json) {
      this.deliver(to, (device) =>
        chatStanza(device, sender.uuid, to, device.json(json), threadId, sender.resource),
      );
      // The sender's other devices get a copy if they asked for carbons, so the conversation looks
      // the same on each. The device that sent it is left out, as it has the message already.
      this.deliver(
        sender.uuid,
        (device) =>
          carbonCopy(device, chatStanza(device, sender.uuid, to, device.json(json), threadId)),
        (device) => device !== sender && device.wantsCarbons,
      );
      return;
    }
    // Stanzas without JSON carry just their child element. The thread is named only where there is
    // no id.
    this.deliver(to, (device) => {
      const from = `${device.addressOf(sender.uuid)}/${sender.resource}`;
      const thread = id ? [] : [xml('thread', null, String(threadId))];
      const header = { xmlns: NS.client, type, id, from, to: device.addressOf(to) };
      return xml('message', header, ...thread, ...(child ? [child] : []));
    });
  }

  /** To each device of the member that is there; every one has its own domain in the addresses. */
  private deliver(
    to: number,
    build: (device: Device) => Element,
    isMeant: (device: Device) => boolean = () => true,
  ) {
    for (const device of this.devicesOf(to)) {
      if (device.isAvailable && isMeant(device)) device.send(build(device));
    }
  }
}

function chatStanza(
  device: Device,
  from: number,
  to: number,
  json: string,
  threadId: number,
  resource?: string,
): Element {
  // With a resource the address names one device, "12@host/phone"; without it, the member as a
  // whole.
  const sender = device.addressOf(from) + (resource ? `/${resource}` : '');
  return xml(
    'message',
    { xmlns: NS.client, type: 'chat', from: sender, to: device.addressOf(to) },
    xml('body', null, json),
    xml('thread', null, String(threadId)),
  );
}

/**
 * The outer message is addressed from the member to their own device. The copy inside keeps the
 * real receiver, which tells the device whose conversation it belongs to.
 */
function carbonCopy(device: Device, copy: Element): Element {
  const own = device.addressOf(device.uuid);
  return xml(
    'message',
    { xmlns: NS.client, type: 'chat', from: own, to: device.address },
    xml('sent', { xmlns: NS.carbons }, xml('forwarded', { xmlns: NS.forward }, copy)),
  );
}

/**
 * The error has the id of the refused message and comes from its addressee, so the device can
 * match it to what it sent.
 */
function refuse(device: Device, { attrs }: Element) {
  const header = { xmlns: NS.client, type: 'error', id: attrs.id, from: attrs.to };
  const condition = xml('not-allowed', { xmlns: NS.stanzas });
  device.send(xml('message', header, xml('error', { type: 'cancel' }, condition)));
}
