import type { Server } from 'node:http';

import { WebSocketServer, type WebSocket } from 'ws';

/** Answers WebSocket connections by their path; any other is turned away. */
export function acceptSockets(
  server: Server,
  paths: Record<string, (socket: WebSocket, url: URL) => void>,
): () => void {
  const sockets = new WebSocketServer({
    noServer: true,
    handleProtocols: (offered) => (offered.has('xmpp') ? 'xmpp' : false),
  });
  server.on('upgrade', (request, socket, head) => {
    const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
    const connected = paths[url.pathname];
    if (!connected) return socket.destroy();
    sockets.handleUpgrade(request, socket, head, (ws) => connected(ws, url));
  });
  return () => sockets.clients.forEach((socket) => socket.terminate());
}
