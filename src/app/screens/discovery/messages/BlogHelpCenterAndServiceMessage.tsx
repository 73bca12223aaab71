import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { HELP_CENTRE } from '@/app/constants/links';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { NavigationService } from '@/app/navigation/navigation-service';

import { ButtonsCard } from './ButtonsCard';

interface FootCardProps {
  /** The help pages in place of the last service message. */
  isBlogHelpCenter?: boolean;
}

const HELP_PAGES = [
  { label: 'description_tag_2_on_the_discovery_screen', url: HELP_CENTRE },
  {
    label: 'description_tag_3_on_the_discovery_screen',
    url: `${HELP_CENTRE}/10-regles-pour-reussir-sa-rencontre/`,
    isVindaraOnly: true,
  },
].filter(({ isVindaraOnly }) => !isVindaraOnly || !isSelvane);

export const BlogHelpCenterAndServiceMessage = ({ isBlogHelpCenter }: FootCardProps) =>
  isBlogHelpCenter ? <HelpCard /> : <ServiceMessageCard />;

function HelpCard() {
  const { getDico } = useDictionary();
  return (
    <ButtonsCard
      buttons={HELP_PAGES.map(({ label, url }) => ({
        label: getDico(label),
        onPress: () => void openLinkInappbrowser(url),
      }))}
      testID="help-card"
      title={getDico('description_tag_1_on_the_discovery_screen')}
    />
  );
}

/** The latest message of the service that the member hasn't read. */
function ServiceMessageCard() {
  const { getDico } = useDictionary();
  const withPhoto = usePhotoRule();
  const message = useSelector((state: ApplicationState) =>
    state.messages.serviceMessages?.findLast(({ readedAt }) => !readedAt),
  );
  if (!message?.type && !message?.title) return null;
  const { id, type, title } = message;

  const openMessage = () =>
    withPhoto(() => NavigationService.navigate('ServiceMessage', { scrollToId: id }));

  return (
    <ButtonsCard
      buttons={[{ label: getDico(title), onPress: openMessage }]}
      testID="service-message-card"
      // The server names other kinds in English.
      title={type === 'promo' ? capitalize(getDico('promotion')) : capitalize(type, 'en')}
    />
  );
}
