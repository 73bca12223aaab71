import type { ContactRequest } from '@dmrdev/valtry';
import { truncate } from '@/app/helpers/text';
import type { GetDico } from '@/app/hooks/use-dictionary';
import { getInvitationType } from '@/app/screens/discovery/invitations/highlighted';

/** The keys of title and subtitle. */
function chooseKeys(invitations: readonly ContactRequest[]): [string, string?] {
  const type = getInvitationType(invitations);
  const isMulti = invitations.length > 1;
  if (type === 'both')
    return ['you_please_enormously', 'you_have_new_invitations_received_and_accepted'];
  if (type === 'accepted')
    return [
      isMulti ? 'several_women_have_accepted_your_invitation' : 'name_accepted_your_invitation',
    ];
  if (isMulti) return ['you_please_several_women', 'xmpp_description_5_invitation'];
  return ['you_please_name', invitations[0].message ? undefined : 'she_invite_you_to_discuss'];
}

/** What a man is told about his unread invitations; without a pass he gets a name's beginning. */
export function getHighlightWords(
  invitations: readonly ContactRequest[],
  isPremium: boolean,
  getDico: GetDico,
) {
  const [title, subtitle] = chooseKeys(invitations);
  const whole = invitations[0].from?.name;
  const name = whole && !isPremium ? truncate(whole, 3) : whole;
  const mark = title === 'you_please_name' && !isPremium ? '\u00a0!' : '';
  return {
    title: name ? `${getDico(title, { name })}${mark}\u00a0🥳` : '',
    subtitle: getDico(subtitle).replace('.', ''),
  };
}
