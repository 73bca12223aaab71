import { useQuery } from '@tanstack/react-query';
import { useSelector, useStore } from 'react-redux';

import type { ApplicationState, MessageDetail } from '@dmrdev/valtry';
import { isRefusal } from '@dmrdev/valtry/core/http';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';

import { useChat } from '../chat-context';
import { selectMessages } from '../use-chat-state';
import { isOwn } from './row-rules';

const indexes = new WeakMap<MessageDetail[], Map<string | undefined, MessageDetail>>();

/** The message that an answer quotes, if the app holds it. Every store change asks for it anew. */
export function findQuoted(messages: MessageDetail[], { parentMessage }: MessageDetail) {
  let index = indexes.get(messages);
  if (!index) {
    index = new Map(messages.map((message) => [message.options?.uuid ?? message.body, message]));
    indexes.set(messages, index);
  }
  const name = parentMessage?.uuid ?? parentMessage?.body;
  return name ? index.get(name) : undefined;
}

/**
 * The message that an answer quotes, as the app or the server has it. What a partner says of it
 * counts for nothing: it might be words that this member never wrote.
 */
export function useQuoted(answer: MessageDetail) {
  const { uuid, threadId } = useChat();
  const isNamed = Boolean(answer.parentMessage?.uuid || answer.parentMessage?.body);
  const store = useStore<ApplicationState>();
  const held = useSelector((state: ApplicationState) =>
    findQuoted(selectMessages(state, uuid), answer),
  );
  const { data, isFetching } = useQuery({
    queryKey: ['quoted', uuid, answer.id],
    queryFn: () =>
      VindaraClient.getInstance().loadQuoted(
        { threadId, uuid },
        selectMessages(store.getState(), uuid),
        answer,
      ),
    enabled: isNamed && !held && !isOwn(answer, uuid),
    staleTime: Infinity,
    retry: (_, failure) => !isRefusal(failure),
  });
  return { quoted: held ?? data ?? undefined, isComing: !held && isFetching };
}
