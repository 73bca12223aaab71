import type { ContactRequest } from '@dmrdev/valtry';
import type { GetDico } from '@/app/hooks';

const LONGEST = 100;

interface Circumstances {
  isSuper: boolean;
  isWhole: boolean;
  getDico: GetDico;
}

/** The sender's words, and what they are about where the card doesn't show that below them. */
export function getBubbleText(
  { message: written, reaction }: Pick<ContactRequest, 'message' | 'reaction'>,
  { isSuper, isWhole, getDico }: Circumstances,
) {
  // By signs, so that no emoji is cut in two.
  const signs = [...(written ?? '')];
  const isCut = !isWhole && signs.length > LONGEST;
  const message = isCut ? `${signs.slice(0, LONGEST - 3).join('')}...` : (written ?? '');
  const after = (key: string) => (message ? `${getDico(key)}: ${message}` : getDico(key));
  const texts: Partial<Record<string, string>> = {
    summary: after(isSuper && message ? 'description_10_invitation' : 'description_9_invitation'),
    photo: message || getDico('reacted_to_your_photo'),
    content: message || getDico('like_an_answer'),
  };
  return { text: texts[reaction?.section_kind ?? ''] ?? after('liked_your_profile'), isCut };
}
