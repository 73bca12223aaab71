/*
 * Shows the dots menu of one notification, with an option to write to the sender and one to block
 * them. Opening passes through the photo rule, which is handed the step that records the entry.
 * Either option closes the menu before it acts.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import {
  blockPerson,
  displayError,
  type ApplicationState,
  type Notification,
} from '@dmrdev/valtry';
import { Glyph } from '@/app/components/Glyph';
import { PopupOptions } from '@/app/components/menus/PopupOptions';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { IconBan, IconDiscuss } from '@/app/icons/chat';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';
import { openChat } from '@/app/navigation/shortcuts';
import { STYLES } from '@/app/theme';

import { mayChat } from './row-rules';

/** Writes to the member behind a notification, or blocks them. */
export function NotificationMenu({ item, isMan }: { item: Notification; isMan: boolean }) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const withPhoto = usePhotoRule();
  // The entry that it was opened for: a new arrival may hand this view to another one.
  const [opened, setOpened] = useState<Notification>();
  const close = () => setOpened(undefined);
  // The selector yields a boolean, so a second modal on top of a first one does not count as a
  // change.
  useOnChange(
    useSelector((state: ApplicationState) => state.rnscreenState.modals.length > 0),
    close,
  );
  const { from, threadId, requestedContact } = item;

  function write() {
    close();
    // A man whose contact request stands at 'not-allow' is told to wait for her response, and no
    // chat opens.
    if (isMan && requestedContact === 'not-allow')
      dispatch(displayError(getDico('wait_for_her_response_your_contact_request')));
    else openChat({ guest: from, threadId });
  }

  function block() {
    close();
    // Without a uuid there is nobody to block, and the menu merely closes.
    if (from?.uuid) dispatch(blockPerson(from.uuid));
  }

  // Turns off both options and greys their icons.
  const disabled = from?.link === 'IGNORE';
  const color = disabled ? STYLES.NEUTRAL_BLUE_600 : STYLES.NEUTRAL_BLUE_900;
  // The menu is open by identity, not by id: if the store replaces the entry with an equal copy,
  // it closes. When mayChat refuses, the first option is false instead of an object.
  return (
    <PopupOptions
      onDismiss={close}
      onOpen={() => withPhoto(() => setOpened(item))}
      open={opened === item}
      options={[
        mayChat(item) && {
          label: getDico('message'),
          iconLeft: <IconDiscuss color={color} isNotification />,
          onAction: write,
          disabled,
        },
        {
          label: getDico('block'),
          iconLeft: <IconBan color={color} fullContent />,
          onAction: block,
          disabled,
        },
      ]}
      position="belowOption"
      textStyle={styles.label}
      trigger={<Glyph color={STYLES.NEUTRAL_BLUE_900} name="dots-horizontal" size={32} />}
    />
  );
}

const styles = StyleSheet.create({ label: { fontFamily: STYLES.FONT_WORKSANS_SB } });
