import { ActionButton } from '@/app/components/buttons/ActionButton';
import { IconInBox } from '@/app/components/containers';
import { Panel, PanelCard, PanelText } from '@/app/components/frames/Panel';
import { getAppname } from '@/app/constants/brand';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCry2, IconLikeSuspend } from '@/app/icons/settings';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { STYLES } from '@/app/theme';

export function Suspended({ onLeave }: { onLeave: () => void }) {
  const { getDico } = useDictionary();
  return (
    <Panel
      picture={
        <IconInBox>
          <IconLikeSuspend />
        </IconInBox>
      }
      title={getDico('suspension_success')}
    >
      <PanelCard>
        <PanelText>{getDico('reactive_anytime_by_reconnect_to', { name: getAppname() })}</PanelText>
        <ActionButton label="log_back_in" onPress={onLeave} testID="btn-log-back-in" />
      </PanelCard>
    </Panel>
  );
}

export function Deleted({ feedbackUrl, onLeave }: { feedbackUrl?: string; onLeave: () => void }) {
  const { getDico } = useDictionary();

  async function giveFeedback() {
    if (feedbackUrl) await openLinkInappbrowser(feedbackUrl);
    onLeave();
  }

  return (
    <Panel
      picture={
        <IconInBox>
          <IconCry2 height={28} width={28} />
        </IconInBox>
      }
      testID="screen-delete-account-success"
      title={getDico('delete_account_success')}
    >
      <PanelCard>
        <PanelText>{getDico('delete_account_1_success')}</PanelText>
        <PanelText>{getDico('delete_account_2_success')}</PanelText>
        <PanelText fontFamily={STYLES.FONT_WORKSANS_SB} size={16}>
          {getDico('delete_account_3_success')}
        </PanelText>
        <PanelText>{getDico('delete_account_feedback')}</PanelText>
        <ActionButton
          label="delete_account_4_success"
          onPress={giveFeedback}
          testID="btn-deletion-feedback"
        />
      </PanelCard>
    </Panel>
  );
}
