/*
 * Lists the commitments of a member with their icons, followed by a note and a help text whose
 * bold part opens the help centre in the in-app browser. The continue button doesn't record an
 * answer; it just picks the next step from the faceVerified flag in the store. Neither a back
 * button nor a way back is offered here.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { PrimaryText } from '@/app/components/text';
import { HELP_CENTRE } from '@/app/constants/links';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconSmileBox } from '@/app/icons/attributes';
import IconHeart from '@/app/icons/IconHeart';
import { IconLock } from '@/app/icons/verification';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { SPACING, STYLES } from '@/app/theme';

import { SignUpStep } from '../SignUpStep';
import { continueButton, useNextStep, useNoWayBack } from '../steps';

/**
 * Each key serves both as dictionary key and as React key, and the order here is the order on the
 * screen. The icons are elements made once, when the module loads.
 */
const COMMITMENTS = {
  description_additional_30_profile_details: <IconHeart isFull />,
  description_additional_32_profile_details: <IconSmileBox isHand />,
  description_additional_47_profile_details: <IconLock isLockSuccess />,
};

/** What every member promises the others. The face check follows for those who lack it. */
export function SuccessSummary() {
  const { getDico } = useDictionary();
  // Just an explicit false counts as unverified. With no profile in the store, or with the flag
  // undefined, the comparison gives false and the member is treated like a verified one.
  const isUnverified = useSelector(
    (state: ApplicationState) => state.monprofil.monprofil?.faceVerified === false,
  );
  // Called with 0 for an unverified member, so that the face check comes next, and with 1 for the
  // others, who pass over it. Both take fromRegister along.
  const goOn = useNextStep();
  useNoWayBack();

  return (
    <SignUpStep
      buttons={[continueButton(() => goOn(isUnverified ? 0 : 1, { fromRegister: true }))]}
      enableScrollViewBody
      hasBack={false}
      progress={1}
      title="description_additional_29_profile_details"
    >
      <View style={styles.commitments}>
        {Object.entries(COMMITMENTS).map(([text, icon]) => (
          <View key={text} style={styles.commitment}>
            {icon}
            <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} style={styles.text}>
              {getDico(text)}
            </PrimaryText>
          </View>
        ))}
      </View>
      <View style={styles.notes}>
        <PrimaryText lineHeight={20} size={14} textAlign="center">
          {getDico('description_additional_38_profile_details')}
        </PrimaryText>
        <TextRenderer
          boldTextProps={{
            size: 14,
            fontFamily: STYLES.FONT_WORKSANS_SB,
            textDecorationLine: 'underline',
          }}
          onClickBold={() => openLinkInappbrowser(HELP_CENTRE)}
          regularTextProps={{ size: 14 }}
          style={styles.help}
        >
          {getDico('description_additional_48_profile_details')}
        </TextRenderer>
      </View>
    </SignUpStep>
  );
}

/**
 * The commitments grow into the spare height and so push the notes to the bottom. In a row, flex:
 * 1 makes a long text wrap beside its icon instead of running out of the card.
 */
const styles = StyleSheet.create({
  commitments: { flexGrow: 1, gap: SPACING.SPACE_12 },
  commitment: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_18,
    borderRadius: 16,
    backgroundColor: STYLES.GREEN_050,
  },
  text: { flex: 1 },
  help: { textAlign: 'center' },
  notes: { gap: SPACING.SPACE_8, marginVertical: SPACING.SPACE_24 },
});
