import { connect, createServer, type AddressInfo, type Socket } from 'node:net';

/**
 * "cut": connections end and new ones fail. "stall": nothing moves until it is over. "deaf": the
 * server hears everything, its answers are lost. "delay": everything takes its time.
 */
export type FaultKind = 'cut' | 'stall' | 'deaf' | 'delay';
export type Road = 'chat' | 'rest';

const DELAY_MS = 150;

interface Link {
  road: Road;
  sockets: Socket[];
  /** What waits in it, in its order. */
  held: { to: Socket; data: Buffer; since: number }[];
  hasLostBytes: boolean;
}

/** A bad network between one device and the server, both on this machine. */
export async function startRoughProxy(serverPort: number) {
  const links = new Set<Link>();
  const faults = new Map<Road, FaultKind>();

  function cut(link: Link) {
    links.delete(link);
    link.sockets.forEach((socket) => socket.destroy());
  }

  function move(link: Link) {
    const fault = faults.get(link.road);
    if (fault === 'cut' || (link.hasLostBytes && fault !== 'deaf')) return cut(link);
    const due = fault === 'delay' ? Date.now() - DELAY_MS : Infinity;
    while (fault !== 'stall' && link.held[0]?.since <= due) {
      const [{ to, data }] = link.held.splice(0, 1);
      if (fault === 'deaf' && to === link.sockets[0]) link.hasLostBytes = true;
      else to.write(data);
    }
  }

  function join(device: Socket, first: Buffer) {
    const server = connect({ port: serverPort, host: '127.0.0.1', noDelay: true });
    const road = first.includes('/xmpp-websocket') ? 'chat' : 'rest';
    const link: Link = { road, sockets: [device, server], held: [], hasLostBytes: false };
    const carry = (to: Socket) => (data: Buffer) => {
      link.held.push({ to, data, since: Date.now() });
      move(link);
    };
    links.add(link);
    device.on('data', carry(server)).on('close', () => cut(link));
    server.on('data', carry(device)).on('close', () => cut(link));
    server.on('error', () => {});
    carry(server)(first);
  }

  const proxy = createServer({ noDelay: true }, (device) => {
    device.on('error', () => {}).once('data', (first: Buffer) => join(device, first));
  });
  const ticks = setInterval(() => links.forEach(move), 10);
  await new Promise<void>((resolve) => proxy.listen(0, '127.0.0.1', resolve));
  const { port } = proxy.address() as AddressInfo;

  return {
    port,
    url: `http://127.0.0.1:${port}`,
    /** Without a kind the roads are good again. */
    set(roads: Road[], kind?: FaultKind) {
      for (const road of roads) {
        if (kind) faults.set(road, kind);
        else faults.delete(road);
      }
      links.forEach(move);
    },
    close() {
      clearInterval(ticks);
      links.forEach(cut);
      proxy.close();
    },
  };
}
