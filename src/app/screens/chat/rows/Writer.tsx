import type { MessageDetail } from '@dmrdev/valtry';
import { HeardText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { useChat } from '../chat-context';
import { formatTime, isOwn } from './row-rules';

/** Who wrote a message, and when: its side and its place between the others say it to the eye. */
export function Writer({ message }: { message: MessageDetail }) {
  const { getDico } = useDictionary();
  const { uuid, partner } = useChat();
  const writer = isOwn(message, uuid) ? getDico('message_from_you') : partner.name;
  return <HeardText>{`${writer}, ${formatTime(message.datetime)}`}</HeardText>;
}
