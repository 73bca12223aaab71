/*
 * Shows the member which account they sign in with, lets them ask to be remembered on this device,
 * and signs them out. The device's record is read on mount to decide whether the question is still
 * needed. On confirmation the record is written or removed first, then the dialog closes, then the
 * session ends. That order matters because the record is made from the uuid and puk of the session
 * being left.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { report, selectMe } from '@dmrdev/valtry';
import { PrimaryText } from '@/app/components/text';
import { inSentence } from '@/app/helpers/labels';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { asyncLogout } from '@/app/service/log-out';
import {
  getValueRememberDevice,
  removeValueRememberDevice,
  saveValueRememberDevice,
} from '@/app/service/remember-device';
import { SPACING, STYLES } from '@/app/theme';
import { hasSecureStore, storage } from '@/platform/storage';

import type { ModalComponentProps } from '@/app/modals/host/types';
import { InfoModalStyle } from '@/app/components/modals/layouts/InfoModalStyle';
import { AccountPill, getLoginMethod } from './AccountPill';
import { RememberBox } from './RememberBox';

/** What a later sign-in without a password needs; whoever doesn't want it is forgotten. */
async function rememberOrForget(isWanted: boolean, connectBy: string) {
  const uuid = (await storage.getItem('uuid')) ?? '';
  // The removal is told whose record to drop, since the one on the device may belong to another
  // member.
  if (!isWanted) return removeValueRememberDevice(uuid);
  // pukNew goes before puk; with || an empty pukNew also falls back to puk.
  const puk = (await storage.getItem('pukNew')) || (await storage.getItem('puk'));
  // Without both values nothing is written, and whatever record was there stays.
  if (puk && uuid) await saveValueRememberDevice({ puk, uuid, connectBy });
}

/**
 * False until the reads are done, and also when they fail, so in doubt the member is asked.
 */
function useIsRemembered() {
  const [isRemembered, setIsRemembered] = useState(false);
  useEffect(() => {
    // A record counts only if it is of the member now signed in: one of uuid 8 doesn't hide the
    // box from member 7.
    Promise.all([getValueRememberDevice(), storage.getItem('uuid')])
      .then(([record, uuid]) => setIsRemembered(Boolean(record) && record?.uuid === uuid))
      .catch(report('reading the remembered device'));
  }, []);
  return isRemembered;
}

/** Reminds the member of how they sign in, and signs them out. */
export function ConfirmLogout({ onDismiss }: ModalComponentProps<'confirmLogout'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const me = useSelector(selectMe);
  const isRemembered = useIsRemembered();
  const [isWanted, setIsWanted] = useState(false);
  // Never set back, as the dialog closes at the end of logout.
  const [isLeaving, setIsLeaving] = useState(false);
  const method = getLoginMethod(me);

  // A member already remembered sees no box, so isWanted stays false for them; isRemembered keeps
  // their record from being removed, and has it written again with the current puk.
  async function logout() {
    setIsLeaving(true);
    // The member gets out also where the device can't remember them.
    await rememberOrForget(isRemembered || isWanted, me.connectBy ?? '').catch(
      report('remembering the device'),
    );
    onDismiss();
    await asyncLogout(dispatch);
  }

  // The pattern has no g flag, so just the first line break of the sentence, with the blanks
  // around it, becomes one space. Without a known login method both the sentence and the pill are
  // left out, and logging out still works.
  return (
    <InfoModalStyle
      btnTestID="btn-confirm-logout"
      btnText="logout"
      containerStyle={styles.card}
      contentContainerStyle={styles.content}
      isLoading={isLeaving}
      onDismiss={onDismiss}
      onPress={logout}
      showAction
    >
      {method && (
        <>
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} textAlign="center">
            {getDico(method.description, {
              nameAuthenticate:
                method.name === 'email' ? inSentence(getDico('email')) : getDico(method.name),
            }).replace(/\s*(\n|<br\/>)\s*/, ' ')}
          </PrimaryText>
          <AccountPill {...method} />
        </>
      )}
      {hasSecureStore && !isRemembered && (
        <RememberBox isChecked={isWanted} onChange={setIsWanted} />
      )}
    </InfoModalStyle>
  );
}

const styles = StyleSheet.create({
  // Clear of the close button.
  card: { paddingTop: SPACING.SPACE_64 },
  content: { gap: SPACING.SPACE_16 },
});
