import { checkVPN } from '@dmrdev/valtry/session/requests';

/** "refused" when the server takes this connection for a VPN, a proxy or a fraud. */
export async function judgeConnection() {
  const reply = await checkVPN();
  if (reply === null || reply === undefined) return 'unreadable';
  // A firewall before the server answers with a page of text.
  const isRefused = typeof reply === 'string' ? /access denied/i.test(reply) : reply.CONTENT?.fraud;
  return isRefused ? 'refused' : 'welcome';
}
