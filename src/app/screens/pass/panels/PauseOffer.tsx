import { useState } from 'react';

import { ActionButton } from '@/app/components/buttons/ActionButton';
import { IconInCircleBox } from '@/app/components/containers';
import { Panel, PanelCard, PanelPoint, PanelText } from '@/app/components/frames/Panel';
import { useReloadApp } from '@/app/hooks/app-state';
import { useDictionary } from '@/app/hooks/use-dictionary';
import {
  IconFinishedPauseSub,
  IconMoonStar,
  IconPause,
} from '@/app/icons/illustrations/subscription';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import type { PauseOfferRecord } from './pause-offers';
import { SmallPrint } from './SmallPrint';

interface PauseOfferProps {
  offer: PauseOfferRecord;
  isBusy: boolean;
  isFinished: boolean;
  onPause: () => void;
  onDecline: () => void;
  onLearnMore: () => void;
}

/** A pause in place of the cancellation; once it is granted, the word of it. */
export function PauseOffer(props: PauseOfferProps) {
  const { getDico } = useDictionary();
  const { offer, isFinished } = props;
  const { title, texts, framed, benefits } = isFinished ? offer.finished : offer.offered;
  const color = isFinished ? STYLES.GREEN_600 : STYLES.CIDER_500;
  return (
    <Panel
      actions={isFinished ? <Restart /> : <Choice {...props} />}
      picture={
        <IconInCircleBox color={isFinished ? STYLES.SUCCESS_100 : STYLES.CIDER_100} size={80}>
          {offer.kind === 'ramadan' ? (
            <IconMoonStar color={color} isPauseRamadan />
          ) : (
            <IconPause color={color} height={32} width={32} />
          )}
        </IconInCircleBox>
      }
      title={getDico(title)}
    >
      {texts?.map((text) => (
        <PanelText key={text}>{getDico(text)}</PanelText>
      ))}
      {framed && (
        <PanelCard>
          <PanelText fontFamily={STYLES.FONT_WORKSANS_SB}>{getDico(framed)}</PanelText>
        </PanelCard>
      )}
      {benefits?.map(([text, sign]) => (
        <PanelPoint
          key={text}
          sign={
            <IconInCircleBox size={36}>
              <IconFinishedPauseSub {...(sign && { [sign]: true })} />
            </IconInCircleBox>
          }
          text={getDico(text)}
        />
      ))}
    </Panel>
  );
}

/** The pause has begun a renewal of the session, which the restart waits for. */
function Restart() {
  const { reloadApp } = useReloadApp();
  const [isBusy, setIsBusy] = useState(false);

  function restart() {
    setIsBusy(true);
    reloadApp();
  }

  return <ActionButton isBusy={isBusy} label="close" onPress={restart} testID="btn-close-pause" />;
}

function Choice({ offer, isBusy, onPause, onDecline, onLearnMore }: PauseOfferProps) {
  const { getDico } = useDictionary();
  return (
    <>
      <ActionButton isBusy={isBusy} label={offer.button} onPress={onPause} testID="btn-pause" />
      <ActionButton disabled={isBusy} kind="plain" label="no_thanks" onPress={onDecline} />
      <Touchable
        accessibilityRole="link"
        disabled={isBusy}
        onPress={onLearnMore}
        testID="link-pause-terms"
      >
        <SmallPrint
          lines={offer.smallPrint.map((key) => getDico(key))}
          link={getDico('read_more')}
          signSize={12}
        />
      </Touchable>
    </>
  );
}
