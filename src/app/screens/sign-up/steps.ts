import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { hideMessage, selectIsMan, type ApplicationState } from '@dmrdev/valtry';
import { changeFormField, destroyForm } from '@dmrdev/valtry/core/state/form';
import type { StepButtonRecord } from '@/app/components/frames/StepButton';
import { isSelvane } from '@/app/constants/brand';
import { getNextStep } from '@/app/constants/sign-up-steps';
import { useBackKey } from '@/app/hooks/use-back-key';
import { useWayBack } from '@/app/hooks/use-way-back';
import { homeScreens, type Navigation } from '@/app/navigation/routes';

export const SIGN_UP_FORM = 'signup';

export const forgetAnswers = () => destroyForm(SIGN_UP_FORM);

/** One answer of the sign-up. It outlives its screen, and the requests read it from the store. */
export function useAnswer<Value>(field: string) {
  const dispatch = useDispatch();
  const value = useSelector((state: ApplicationState) => state.form.signup?.values[field]);
  const setValue = (next: Value) => void dispatch(changeFormField(SIGN_UP_FORM, field, next));
  return [value as Value | undefined, setValue] as const;
}

export type Answer = NonNullable<Parameters<typeof getNextStep>[1]>['value'];

const stepsBeforeAccount: readonly string[] = homeScreens;

/** Takes a complaint away that the member has met: it would stand over the next step. */
export function useHideComplaint() {
  const store = useStore<ApplicationState>();
  return () => {
    const { message, type } = store.getState().showMessage;
    if (message && type === 'error') store.dispatch(hideMessage());
  };
}

/** Opens the step that follows this one and this answer, unless the member has left meanwhile. */
export function useNextStep() {
  const navigation = useNavigation<Navigation>();
  const hideComplaint = useHideComplaint();
  const { name } = useRoute();
  const isMale = useSelector(selectIsMan);
  return (value?: Answer, params?: object) => {
    const next = getNextStep(name, { isMale, isSelvane, value });
    if (!next || !navigation.isFocused()) return;
    // Later an error may be about something else, such as a refused photo.
    if (stepsBeforeAccount.includes(name)) hideComplaint();
    navigation.dispatch({ type: 'NAVIGATE', payload: { name: next, params } });
  };
}

/**
 * Neither the back key nor a browser's Back leads from this screen to the ones before, nor does an
 * iPhone's swipe, of which the app hears only when the screen has gone.
 */
export function useNoWayBack(isBarred = true) {
  const navigation = useNavigation<Navigation>();
  useBackKey(() => !isBarred && navigation.goBack());
  useWayBack(() => isBarred);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isBarred }), [isBarred, navigation]);
}

export const continueButton = (
  onPress?: () => void,
  more?: Partial<StepButtonRecord>,
): StepButtonRecord => ({
  type: 'primary',
  title: 'i_continue',
  onPress,
  ...more,
});
