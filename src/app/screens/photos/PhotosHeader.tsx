/*
 * Draws the header of the photos screen in one of two forms. The bare form offers only a way out;
 * the full one has a title and a help button that opens the photo rules. Both leave through
 * `onBack`, and whether the rules are open is kept here, so the caller need not know.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Back } from '@/app/components/Back';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCircleQuestionProfile } from '@/app/icons/navigation';
import { Touchable } from '@/platform/touchable';

import { PhotoRulesModal } from './notices';

/** A bare one has nothing but a cross. */
export function PhotosHeader({ isBare, onBack }: { isBare: boolean; onBack: () => void }) {
  const { getDico } = useDictionary();
  // This hook and the one above run before the early return, because React needs the same hooks in
  // the same order if `isBare` changes between renders.
  const [showsRules, setShowsRules] = useState(false);
  if (isBare)
    return (
      <DefaultHeader
        containerStyle={styles.flat}
        left={<View />}
        right={<Back iconName="close" onPress={onBack} size={24} testID="close-photos" />}
      />
    );
  return (
    <>
      <DefaultHeader
        onBackPress={onBack}
        right={
          <Touchable
            accessibilityLabel={getDico('rule_your_photo')}
            hitSlop={14}
            onPress={() => setShowsRules(true)}
            testID="photo-rules"
          >
            <IconCircleQuestionProfile height={20} width={20} />
          </Touchable>
        }
        title={getDico('my_profile')}
      />
      <PhotoRulesModal onDismiss={() => setShowsRules(false)} visible={showsRules} />
    </>
  );
}

/**
 * An empty list of shadows draws none.
 */
const styles = StyleSheet.create({ flat: { boxShadow: [] } });
