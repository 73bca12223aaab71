import type { AddressInfo } from 'node:net';
import path from 'node:path';

import { areas } from './areas';
import { ChatServer } from './chat/chat-server';
import { createHttpServer } from './http/server';
import { keepLively } from './seed/lively';
import { seedWorld } from './seed/world';
import { acceptSockets } from './sockets';
import { serveWebApp } from './web-app';
import { World, type Brand } from './world/world';

export { testAccounts, type TestAccount } from './seed/accounts';

export interface ServerSettings {
  /** The built web app, served at `/`. */
  webApp?: string;
  /** 0 takes a free port. */
  port?: number;
  brand?: Brand;
  /** Only this computer, unless a phone is to reach it: the lab asks for no password. */
  host?: string;
}

export interface RunningServer {
  url: string;
  port: number;
  world: World;
  /** Cuts, slows or closes members' connections. */
  chat: ChatServer;
  /** Requests that found no route, such as "GET /v4/nothing". */
  unknownRequests: string[];
  close: () => Promise<void>;
}

export async function startServer(settings: ServerSettings = {}): Promise<RunningServer> {
  const { port = 0, brand = 'selvane', host = '127.0.0.1', webApp = 'dist' } = settings;
  const world = new World(brand);
  seedWorld(world);
  const sleep = keepLively(world);
  const app = await createHttpServer(world);
  for (const area of areas) area(app, world);
  const unknownRequests: string[] = [];
  await serveWebApp(app, path.resolve(webApp), (request) => unknownRequests.push(request));
  const chat = new ChatServer(world);
  world.post = chat;
  const closeSockets = acceptSockets(app.server, {
    '/xmpp-websocket': (socket, url) => chat.accept(socket, url.origin),
    '/lab/messages': (socket, url) =>
      world.services.connect(socket, url.searchParams.get('device') ?? ''),
  });
  await app.listen({ port, host });
  const taken = (app.server.address() as AddressInfo).port;
  return {
    url: `http://localhost:${taken}`,
    port: taken,
    world,
    chat,
    unknownRequests,
    close: async () => {
      sleep();
      closeSockets();
      await app.close();
    },
  };
}
