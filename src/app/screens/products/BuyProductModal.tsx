/*
 * Sells the packs of one product in a bottom sheet. The outer component draws the frame, heading
 * and legal text; the inner one reads the group's packs from the Redux store, requests them when
 * they are absent, and keeps the member's choice. Until there are packs it shows a spinner, or a
 * failure with a retry. Buying closes the sheet and hands the card payment as a callback to
 * `onPressCheckPayFunction` from the main context.
 */
import { use, useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector, useStore } from 'react-redux';

import { getAllProductions, type ApplicationState, type ProductGroup } from '@dmrdev/valtry';

import { Failure } from '@/app/components/failure/Failure';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';
import { PrimaryText } from '@/app/components/text';
import { MainContext } from '@/app/modals/main/MainContext';
import { LegalTextProduction } from '@/app/screens/offers/legal/LegalTextProduction';
import type { ProductKind } from '@/app/screens/offers/legal/OpenBrowerPrivacy';
import { Spinner } from '@/app/screens/payment/Page';
import { startCardPayment } from '@/app/screens/payment/start-card-payment';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { OfferDetails } from './OfferDetails';
import { ProductItem } from './ProductItem';

export interface SheetProps {
  visible: boolean;
  onDismiss: () => void;
}

interface BuyProductModalProps extends SheetProps {
  /**
   * Selects the legal text, and for `SUPER_INVITATION` also other colours, padding and title
   * style.
   */
  type: ProductKind;
  /**
   * Selects the list of packs in the store. Nothing here ties it to `type`, so the caller has to
   * pass two that belong together.
   */
  group: ProductGroup;
  title: string;
  subtitle: string;
  headIcon?: ReactNode;
  /** A dictionary key. */
  btnText?: string;
  /**
   * Adds to the sheet's own reason: the button is also off while products load.
   */
  disabled: boolean;
  showUnitPrice?: boolean;
}

/** The packs of one product, the dearest first and chosen. */
export function BuyProductModal(props: BuyProductModalProps) {
  const { top } = useSafeAreaInsets();
  const isSuper = props.type === 'SUPER_INVITATION';
  return (
    <BottomModal
      containerStyle={[styles.sheet, { marginTop: top + 24 }]}
      onDismiss={props.onDismiss}
      showClose
      styleClose={styles.close}
      visible={props.visible}
    >
      <ScrollView
        contentContainerStyle={{ paddingHorizontal: isSuper ? 32 : 16 }}
        showsVerticalScrollIndicator={false}
        testID={`sheet-${props.group}`}
      >
        <View style={styles.head}>
          {props.headIcon}
          <PrimaryText
            accessibilityRole="header"
            style={[styles.title, isSuper && styles.superTitle]}
          >
            {props.title}
          </PrimaryText>
          <PrimaryText
            color={isSuper ? STYLES.NEUTRAL_BLUE_800 : undefined}
            lineHeight={22}
            textAlign="center"
          >
            {props.subtitle}
          </PrimaryText>
        </View>
        <Packs {...props} isSuper={isSuper} />
        {isSuper ? <OfferDetails /> : <LegalTextProduction nameProduction={props.type} />}
      </ScrollView>
    </BottomModal>
  );
}

/**
 * Takes the whole state, so it serves both as a selector while drawing and as a direct check on
 * the latest state in the effect below.
 */
const selectIsLoading = ({ allProductions, iapProduct }: ApplicationState) =>
  allProductions.isFetching || iapProduct.isFetching;

/** Drawn anew at each opening. */
function Packs(props: BuyProductModalProps & { isSuper: boolean }) {
  const { group, isSuper, btnText = 'continue', showUnitPrice = true } = props;
  // Gives dispatch and the state of the moment without subscribing; what has to redraw the packs
  // goes through `useSelector`.
  const store = useStore<ApplicationState>();
  const { onPressCheckPayFunction } = use(MainContext);
  const listed = useSelector((state: ApplicationState) => state.iapProduct.data?.[group]);
  const isLoading = useSelector(selectIsLoading);
  const hasFailed = useSelector((state: ApplicationState) => Boolean(state.allProductions.error));
  // An id and not the pack itself, since a reload may bring new objects for the same packs.
  const [chosenId, setChosenId] = useState<string>();
  // Sorted in a copy, because `sort` works in place and would alter the store's array. At equal
  // prices the lower unit price comes first: 20 (unit 4), 50 (unit 2) and 50 (unit 1) end up as 50
  // (unit 1), 50 (unit 2), 20.
  const packs = [...(listed ?? [])].sort((a, b) => b.price - a.price || a.unitPrice - b.unitPrice);
  // Falls back on the dearest pack when nothing has been chosen yet, or when the chosen one is no
  // longer listed. It is undefined only when there are no packs.
  const chosen = packs.find(({ id }) => id === chosenId) ?? packs[0];

  // Requests the products only if none are held for this group and no request is running. The
  // state is read from the store at that moment, so the effect needn't depend on it and a failed
  // request doesn't set off another by itself.
  useEffect(() => {
    const state = store.getState();
    if (!selectIsLoading(state) && !state.iapProduct.data?.[group].length)
      store.dispatch(getAllProductions());
  }, [group, store]);

  // An empty list counts as an answer, so it shows the failure just as an error does. With neither
  // an error nor a list, the request has yet to start or finish, and the spinner stays.
  if (!packs.length)
    return !isLoading && (hasFailed || listed) ? (
      <Failure onRetry={() => store.dispatch(getAllProductions())} />
    ) : (
      <Spinner color={STYLES.NEUTRAL_BLUE_900} />
    );

  // Comes after the return for an empty list, so `chosen` is a pack here. The sheet is dismissed
  // first, and the callback keeps the pack that was chosen at the press.
  function buy() {
    props.onDismiss();
    // Such a pack is named by its length alone, as a pass would be.
    const promoInfo =
      group === 'incognito'
        ? { title: props.title, subtitle: chosen.name }
        : { title: chosen.name };
    onPressCheckPayFunction(chosen.id, () => startCardPayment(chosen, { promoInfo }));
  }

  // Packs already on hand stay in view during a reload, but can't be bought until it ends.
  const disabled = props.disabled || isLoading;
  const { GOLD_200, GOLD_300, GREEN_200, GREEN_600 } = LIGHT_COLORS;
  const [enabledFill, disabledFill] = isSuper ? [GREEN_600, GREEN_200] : [GOLD_300, GOLD_200];
  const fill = disabled ? disabledFill : enabledFill;
  return (
    <>
      <ChoiceGroup question={props.title} style={styles.packs}>
        {packs.map((pack, index) => (
          <ProductItem
            key={pack.id}
            isSelected={pack === chosen}
            onPress={() => setChosenId(pack.id)}
            showTag={index === 0}
            {...{ pack, isSuper, showUnitPrice }}
          />
        ))}
      </ChoiceGroup>
      <CardButton
        disabled={disabled}
        onPress={buy}
        style={[styles.button, { backgroundColor: fill, borderColor: fill }]}
        testID="btn-buy-product"
        text={btnText}
        textStyle={!isSuper && [styles.onGold, disabled && styles.pale]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0, paddingTop: 20 },
  close: { marginRight: 20 },
  head: { alignItems: 'center', gap: SPACING.SPACE_8, marginBottom: SPACING.SPACE_32 },
  title: {
    fontSize: 24,
    lineHeight: 32,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_B,
  },
  superTitle: { fontSize: 20, lineHeight: 28, fontFamily: STYLES.FONT_RECIFEDISPLAY_SB },
  packs: { gap: SPACING.SPACE_16 },
  button: { marginTop: SPACING.SPACE_32 },
  // White can't be read on this gold.
  onGold: { textTransform: 'uppercase', color: LIGHT_COLORS.NEUTRAL_BLUE_900 },
  pale: { opacity: 0.4 },
});
