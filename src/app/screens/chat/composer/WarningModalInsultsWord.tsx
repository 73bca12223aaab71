import { getAppname } from '@/app/constants/brand';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { STYLES } from '@/app/theme';

import { AdviceSheet } from '../dialogs/AdviceSheet';

interface WarningModalProps {
  visible: boolean;
  onEditMessage: () => void;
  onContinueSend: () => void;
  onBlockUser: () => void;
}

const logged = (event: string, act: () => void) => () => {
  void LogService.sendLogAnalyticEvent(event);
  act();
};

const TITLE = { size: 18, fontFamily: STYLES.FONT_WORKSANS_SB };
const BORDER = { borderWidth: 2, borderColor: STYLES.NEUTRAL_BLUE_200 };

/** Stops a text with hurtful words. Only one of its three answers closes it. */
export function WarningModalInsultsWord(props: WarningModalProps) {
  const { visible, onEditMessage, onContinueSend, onBlockUser } = props;
  const { getDico } = useDictionary();
  return (
    <AdviceSheet
      containerStyle={{ padding: 48 }}
      foot={{
        text: getDico('block_conversation'),
        label: getDico('block_this_user'),
        onPress: logged(ANALYTIC_EVENTS.CLICK_AYS_BLOCK_USER, onBlockUser),
      }}
      main={{
        label: `🙌  ${getDico('edit_my_message')}`,
        onPress: logged(ANALYTIC_EVENTS.CLICK_AYS_MODIFY_MSG, onEditMessage),
      }}
      other={{
        label: `🥺  ${getDico('still_send_message')}`,
        onPress: logged(ANALYTIC_EVENTS.CLICK_AYS_SEND_NOW, onContinueSend),
      }}
      otherStyle={BORDER}
      texts={[
        `${getDico('content_have_insult_word', { app_name: getAppname() })} 😩`,
        getDico('message_reported_account_delete'),
      ]}
      title={getDico('are_you_sure_send_message')}
      titleLook={TITLE}
      visible={visible}
    />
  );
}
