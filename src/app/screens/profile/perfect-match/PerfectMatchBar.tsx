/*
 * Puts a back button and, for an active profile, an options popup on top of a perfect match. The
 * popup blocks, unblocks or reports the member. Blocking and reporting first pass through the
 * gates for the face check and the photo, and go ahead only if neither stops them. The report form
 * is held here as well and opened by local state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';

import {
  blockPerson,
  removeBlocklist,
  reportProfil,
  type ApplicationState,
  type Utilisateur,
} from '@dmrdev/valtry';
import { RowSpace } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { RoundBackButton } from '@/app/components/headers/RoundBackButton';
import { ViewPopupOptions } from '@/app/components/menus/ViewPopupOptions';
import { useAfterWindow } from '@/app/components/modals/windows';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { IconBan } from '@/app/icons/chat';
import { IconFlag } from '@/app/icons/glyphs';
import { lacksPhoto } from '@/app/modals/main/use-photo-check';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { useGates } from '../contact/use-gates';
import { ReportForm } from '../report/ReportForm';

interface PerfectMatchBarProps {
  /**
   * May be absent. Without a profile, or with one that isn't active, the bar shows the back button
   * alone.
   */
  profile?: Utilisateur | null;
  isBlocked: boolean;
  onBack: () => void;
}

/** Floats over a perfect match in the place of the header. */
export function PerfectMatchBar({ profile, isBlocked, onBack }: PerfectMatchBarProps) {
  // Keeps the bar at least 32 points from the top: an inset of 20 gives 32, one of 47 stays 47.
  const top = Math.max(useSafeAreaInsets().top, 32);
  return (
    <RowSpace style={[styles.bar, { top }]}>
      <RoundBackButton onPress={onBack} style={styles.back} />
      {profile?.isActive && <Options isBlocked={isBlocked} profile={profile} />}
    </RowSpace>
  );
}

/**
 * A component of its own, so that it can count on a profile and its hooks run only while there is
 * one to act on. When the profile goes or turns inactive, this unmounts and an open report form
 * goes with it.
 */
function Options({ profile, isBlocked }: { profile: Utilisateur; isBlocked: boolean }) {
  const { getDico } = useDictionary();
  const { dispatch, getState } = useStore<ApplicationState>();
  const stopAt = useGates();
  const { send } = useOwnRequest('reportedUser');
  const afterWindow = useAfterWindow();
  const [isReporting, setIsReporting] = useState(false);

  // Tells whether a gate has stopped the member, and reads the store afresh at each press. The
  // face comes first: with faceVerified false the photo isn't looked at. Otherwise the gate is
  // 'addPhoto' if a photo is lacking, or false, which names no gate.
  function isStopped() {
    const hasFailedFace = getState().monprofil.monprofil.faceVerified === false;
    return stopAt(hasFailedFace ? 'face' : lacksPhoto(getState()) && 'addPhoto');
  }
  // Unblocking is open to everyone. Blocking runs only if isStopped() gives a falsy answer, which
  // is why the order around || matters.
  const toggleBlock = () =>
    isBlocked
      ? dispatch(removeBlocklist({ profil: profile, time: new Date() }))
      : isStopped() || dispatch(blockPerson(profile.uuid));

  return (
    <View>
      <ViewPopupOptions
        accessibilityLabel={getDico('options')}
        options={[
          {
            label: getDico(isBlocked ? 'unblock' : 'block'),
            iconLeft: <IconBan fullContent height={16} width={16} />,
            onAction: toggleBlock,
          },
          {
            label: getDico('report'),
            iconLeft: <IconFlag height={16} width={16} />,
            // The popup is itself a window, so the form is opened through afterWindow and not in
            // the press directly.
            onAction: () => isStopped() || afterWindow(() => setIsReporting(true)),
          },
          { label: getDico('cancel'), styleLabel: styles.cancel, onAction() {} },
        ]}
        popupId="super-match-profile-option"
        trigger={<Glyph color={LIGHT_COLORS.WHITE} name="dots-horizontal" size={36} />}
        triggerStyle={styles.dots}
      />
      <ReportForm
        about={profile.uuid}
        onDismiss={() => setIsReporting(false)}
        onReport={(values) => send(reportProfil({ ...values, to: profile.uuid }))}
        visible={isReporting}
      />
    </View>
  );
}

/**
 * The bar spans the full width over the photo. With box-none it takes no touches itself, so the
 * space between the buttons still reaches the content below, while the buttons keep working.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    paddingHorizontal: SPACING.SPACE_24,
    pointerEvents: 'box-none',
  },
  back: { backgroundColor: STYLES.WHITE, boxShadow: `0 1px 4px ${STYLES.SHADOW_COLOR_2}` },
  // White dots need a ground of their own once the photo has scrolled away.
  dots: { padding: 2, borderRadius: 20, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  cancel: { flex: 1, textAlign: 'center', color: STYLES.NEUTRAL_BLUE_600 },
});
