/*
 * Ties a component to one entry of the store's form state: it reads values and touched marks,
 * derives the errors, and dispatches the changes. Errors are never stored but computed from values
 * and props at each rendering, and again at sending. Fields report themselves through `show`, and
 * only those count when sending. The entry is filled at mount and, unless the config says
 * otherwise, destroyed at unmount.
 */
import { useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import * as actions from '@dmrdev/valtry/core/state/form';
import { useOnChange } from '@/app/hooks/use-on-change';

import type { FormConfig, FormErrors, FormProps, FormValues } from './types';

/**
 * One shared object, so that a form without an entry yields the same `values` at each rendering
 * and a comparison by identity sees no change.
 */
const NOTHING = {};

/** Binds the caller to the named form of the state tree. */
export function useForm<Values extends FormValues, Own extends object>(
  config: FormConfig<Values, Own>,
  props: Own,
) {
  const { form, validate, shouldValidate, enableReinitialize, destroyOnUnmount, onChange } = config;
  // The prop wins over the config, which steps in only when the prop is undefined.
  const { initialValues = config.initialValues } = props as {
    initialValues?: Partial<Values>;
  };
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  const state = useSelector((tree: ApplicationState) => tree.form[form]);
  // A ref, because noting a field must not cause a rendering, and a press handler made earlier
  // still sees the current set.
  const shown = useRef(new Set<string>());

  // When `shouldValidate` returns false, there are no errors at all, and sending goes ahead.
  const findErrors = (values: Partial<Values>): FormErrors =>
    validate && (!shouldValidate || shouldValidate(props)) ? validate(values, props) : NOTHING;

  const change = (field: string, value: unknown) =>
    void dispatch(actions.changeFormField(form, field, value));
  const touch = (...fields: string[]) => void dispatch(actions.touchFormFields(form, fields));
  const initialize = (values: Partial<Values>) =>
    void dispatch(actions.initializeForm(form, values));
  const destroy = () => void dispatch(actions.destroyForm(form));

  const values = (state?.values ?? NOTHING) as Partial<Values>;
  const bound: FormProps<Values> = {
    form,
    values,
    errors: findErrors(values),
    touched: state?.touched ?? NOTHING,
    initialized: Boolean(state && Object.keys(state.initial).length),
    handleSubmit: (onSubmit, onInvalid) => () => {
      // Read now: a field may have changed since the last drawing.
      const current = (store.getState().form[form]?.values ?? NOTHING) as Partial<Values>;
      const fields = [...shown.current];
      const all = findErrors(current);
      // With only `email` on show and errors { email: '', phone: 'phone missing' }, this list is
      // empty and the values are sent. Were `email` wrong too, it would be touched and `onInvalid`
      // would get its error alone.
      const wrong = fields.filter((name) => all[name]);
      if (!wrong.length) return onSubmit(current);
      touch(...fields);
      onInvalid?.(Object.fromEntries(wrong.map((name) => [name, all[name]])));
    },
    change,
    touch,
    initialize,
    reset: () => void dispatch(actions.resetForm(form)),
    destroy,
  };

  // Before the first picture, so that no field flashes empty.
  useLayoutEffect(() => {
    // An entry that is already there is left alone, so values kept by `destroyOnUnmount: false`
    // survive a return to the screen.
    if (initialValues && !store.getState().form[form]) initialize(initialValues);
    return destroyOnUnmount === false ? undefined : destroy;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once in the life of the screen
  }, []);
  // Compared as text, because a caller may build an equal object anew at each rendering, and that
  // must not overwrite what was typed.
  useOnChange(JSON.stringify(initialValues), () => {
    if (enableReinitialize && initialValues) initialize(initialValues);
  });
  useOnChange(values, (previous) => onChange?.(values, dispatch, props, previous));

  // The set holds a name once, so mounted fields need distinct names: the first to go would take
  // the note away for both.
  function show(field: string) {
    shown.current.add(field);
    return () => void shown.current.delete(field);
  }
  return { bound, show };
}
