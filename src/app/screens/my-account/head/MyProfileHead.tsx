/*
 * Draws the head of the member's own account screen: the portrait with a progress figure, the name
 * and age, and a badge when the profile has a tier. Profile and photos come in as props, while the
 * blur version is read from the store and restored if it is absent. Pressing the badge sets a
 * local flag, which opens the benefits modal for that same tier.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import type { ApplicationState, Picture, Utilisateur } from '@dmrdev/valtry';
import { AvatarProfile } from '@/app/components/portraits/AvatarProfile';
import { getTier, TierIcon } from '@/app/components/portraits/tier';
import { PrimaryText } from '@/app/components/text';
import { restoreBlurVersion } from '@/app/helpers/blur-version';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { TIERS } from './benefits';
import { BenefitsModal } from './BenefitsModal';

interface MyProfileHeadProps {
  profile: Utilisateur;
  /**
   * Order matters: the first photo becomes the main one, and an empty list passes undefined.
   */
  photos: Picture[];
  onPressIconCamera: () => void;
}

/** Rounded first: 0.29 times 100 is a little less than 29. */
const toPercent = (score = 0) => Math.floor(Math.round(score * 1e4) / 100);

export function MyProfileHead({ profile, photos, onPressIconCamera }: MyProfileHeadProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const blurVersion = useSelector((state: ApplicationState) => state.sharedInfo.blurVersion);
  const [showsBenefits, setShowsBenefits] = useState(false);
  // A missing score counts as 0, and 0.456 becomes 45: 4560 / 100 is 45.6, which is floored.
  const { uuid, name, age, score } = profile;
  const tier = getTier(profile);

  useEffect(() => {
    // Waits for a profile whose uuid arrives late. Once the store holds a version the condition
    // fails, so nothing is restored twice over it.
    if (uuid && !blurVersion) void restoreBlurVersion(dispatch, uuid);
  }, [blurVersion, dispatch, uuid]);

  return (
    <View style={styles.head}>
      <AvatarProfile
        isMyProfil
        mainPhoto={photos[0]}
        onPressIconCamera={onPressIconCamera}
        profile={profile}
        progress={toPercent(score)}
      />
      <View style={styles.row}>
        <PrimaryText style={styles.title}>
          {`${capitalize(name)}, ${age}\u00a0${getDico('years_old')}`}
        </PrimaryText>
        {tier && (
          <>
            <Touchable
              accessibilityLabel={getDico(TIERS[tier].label)}
              hitSlop={20}
              onPress={() => setShowsBenefits(true)}
              testID="tier-badge"
            >
              <TierIcon size={24} tier={tier} />
            </Touchable>
            <BenefitsModal
              onDismiss={() => setShowsBenefits(false)}
              profile={profile}
              tier={tier}
              visible={showsBenefits}
            />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The title may shrink, so a long name wraps and leaves the badge its room in the row.
 */
const styles = StyleSheet.create({
  head: { gap: SPACING.SPACE_12, paddingHorizontal: SPACING.SPACE_24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
  },
  title: { flexShrink: 1, fontSize: 18, textAlign: 'center', fontFamily: STYLES.FONT_WORKSANS_SB },
});
