/*
 * Hands each upgrade request to the handler registered for its exact path, destroys the socket of
 * any other before a handshake, and returns a function that terminates the open connections.
 */
import type { Server } from 'node:http';

import { WebSocketServer, type WebSocket } from 'ws';

const LONGEST_FRAME = 256 * 1024;

/** Answers WebSocket connections by their path; any other is turned away. */
export function acceptSockets(
  server: Server,
  paths: Record<string, (socket: WebSocket, url: URL) => void>,
): () => void {
  const sockets = new WebSocketServer({
    noServer: true,
    maxPayload: LONGEST_FRAME,
    handleProtocols: (offered) => (offered.has('xmpp') ? 'xmpp' : false),
  });
  server.on('upgrade', (request, socket, head) => {
    const [path, base] = [request.url ?? '/', `http://${request.headers.host}`];
    if (!URL.canParse(path, base)) return socket.destroy();
    const url = new URL(path, base);
    const connected = paths[url.pathname];
    if (!connected) return socket.destroy();
    sockets.handleUpgrade(request, socket, head, (ws) => {
      // Without a listener, an error such as a frame over the size limit would be thrown and could
      // end the process.
      ws.on('error', () => ws.terminate());
      connected(ws, url);
    });
  });
  return () => sockets.clients.forEach((socket) => socket.terminate());
}
