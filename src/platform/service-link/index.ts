import { device } from '../device';
import { serviceAddress } from './address';
import type { Service } from './types';

type Listener = (message: never) => void;

const SHORTEST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

const listeners = new Map<Service, Set<Listener>>();
let isConnecting = false;

export const hasServices = serviceAddress !== undefined;

/** Hands a record over and forgets it: what goes wrong here is no matter of the member. */
export async function sendRecord(service: Service, record: object) {
  if (!serviceAddress) return;
  try {
    await fetch(`${serviceAddress}/lab/${service}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ device: await device.getUniqueId(), ...record }),
    });
  } catch {
    // Lost, as with any measurement.
  }
}

/** What the service says now, or null when there is none. */
export async function askService<Answer>(service: Service): Promise<Answer | null> {
  if (!serviceAddress) return null;
  try {
    const response = await fetch(`${serviceAddress}/lab/${service}`);
    return response.ok ? ((await response.json()) as Answer) : null;
  } catch {
    // A stand-in that doesn't answer is none.
    return null;
  }
}

async function connect(pause = SHORTEST_PAUSE) {
  const id = encodeURIComponent(await device.getUniqueId());
  const socket = new WebSocket(
    `${serviceAddress?.replace(/^http/, 'ws')}/lab/messages?device=${id}`,
  );
  let nextPause = Math.min(pause * 2, LONGEST_PAUSE);
  socket.onopen = () => (nextPause = SHORTEST_PAUSE);
  socket.onmessage = ({ data }) => {
    const { service, ...message } = JSON.parse(String(data)) as { service: Service };
    listeners.get(service)?.forEach((listener) => listener(message as never));
  };
  socket.onclose = () => setTimeout(() => void connect(nextPause), pause);
}

/** Messages of one service. Returns the function that ends the subscription. */
export function onServiceMessage<Message>(service: Service, listener: (message: Message) => void) {
  const ofService = listeners.get(service) ?? new Set<Listener>();
  listeners.set(service, ofService.add(listener));
  if (serviceAddress && !isConnecting) {
    isConnecting = true;
    void connect();
  }
  return () => void ofService.delete(listener);
}
