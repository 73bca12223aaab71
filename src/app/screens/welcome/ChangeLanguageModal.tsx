import { ScrollView, StyleSheet, View } from 'react-native';

import {
  ItemLanguageApp,
  type LanguageOption,
} from '@/app/components/fields/countries/ItemLanguageApp';
import { Heading, PrimaryText } from '@/app/components/text';
import { heightPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';
import { SPACING, STYLES } from '@/app/theme';

interface ChangeLanguageModalProps {
  visible: boolean;
  onDismiss: () => void;
  options: LanguageOption[];
  languageCurrent: string;
  setDataSelectedLanguage: (id: string) => void;
}

export function ChangeLanguageModal({
  visible,
  onDismiss,
  options,
  languageCurrent,
  setDataSelectedLanguage,
}: ChangeLanguageModalProps) {
  const { getDico } = useDictionary();
  return (
    <BottomModal
      backdropColor="transparent"
      containerStyle={styles.sheet}
      onDismiss={onDismiss}
      showClose
      styleClose={styles.close}
      visible={visible}
    >
      <View style={styles.content} testID="modal-change-language">
        <Heading accessibilityRole="header" style={styles.title} textAlign="center">
          {getDico('select_you_language')}
        </Heading>
        <ScrollView showsVerticalScrollIndicator={false} testID="list-languages">
          <ChoiceGroup closes question={getDico('select_you_language')} style={styles.block}>
            {options.map((option, i) => (
              <ItemLanguageApp
                key={option.id}
                checked={option.id === languageCurrent}
                data={option}
                dataLength={options.length}
                index={i}
                onPress={({ id }) => setDataSelectedLanguage(id)}
              />
            ))}
          </ChoiceGroup>
          <PrimaryText
            color={STYLES.NEUTRAL_BLUE_700}
            size={14}
            style={styles.footer}
            textAlign="center"
          >
            {getDico('more_languages_will_be_available_over_time')} 🤩
          </PrimaryText>
        </ScrollView>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { height: heightPercentageToDP(85) },
  // Beside the title, not above it.
  close: { position: 'absolute', top: SPACING.SPACE_24, right: SPACING.SPACE_24, zIndex: 1 },
  title: { marginHorizontal: SPACING.SPACE_32 },
  content: { flex: 1, gap: SPACING.SPACE_16 },
  block: { borderWidth: 1, borderRadius: SPACING.SPACE_16, borderColor: STYLES.SAPPHIRE_500 },
  footer: { paddingVertical: SPACING.SPACE_24 },
});
