import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Back } from '@/app/components/Back';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { storage } from '@/platform/storage';

const CLOSED = 'isCriteriaAlertShow';
const ENOUGH = 60;

/** Tells members with few criteria what they are good for, until it is closed. */
export function CriteriaAlert({ score = 0 }: { score?: number }) {
  const { getDico } = useDictionary();
  const [isWanted, setIsWanted] = useState(false);
  useEffect(() => {
    storage.getItem(CLOSED).then(
      (closed) => setIsWanted(!closed),
      () => {},
    );
  }, []);

  function close() {
    setIsWanted(false);
    void storage.setItem(CLOSED, 'true');
  }

  if (!isWanted || score >= ENOUGH) return null;
  return (
    <View style={styles.box} testID="criteria-alert">
      <TextRenderer
        boldTextProps={{ size: 14, fontFamily: STYLES.FONT_WORKSANS_SB }}
        regularTextProps={{ size: 14 }}
        style={styles.text}
      >
        {getDico('search_with_your_criteria')}
      </TextRenderer>
      <Back iconName="close" onPress={close} size={16} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: SPACING.SPACE_16,
    marginBottom: SPACING.SPACE_24,
    padding: SPACING.SPACE_16,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.GOLD_050,
  },
  text: { flex: 1, lineHeight: 20 },
});
