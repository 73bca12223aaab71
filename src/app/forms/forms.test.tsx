/*
 * Tests the forms from the outside, by typing, pressing and unmounting, with the real root reducer
 * behind them. `open` builds a new store and form for each test, `Login` mounts one of two fields,
 * and `Input` prints an error once its field is touched.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { rootReducer } from '@dmrdev/valtry';

import { Field } from './Field';
import { Form } from './Form';
import type { FormConfig, FormFieldProps, FormProps } from './types';

type Values = { email: string; phone: string };
type Own = { isPhone?: boolean; onSubmit: (values: Partial<Values>) => void };

const Input = ({ input, meta }: FormFieldProps<string>) => (
  <>
    <TextInput onChangeText={input.onChange} testID={input.name} value={input.value} />
    {meta.touched && meta.error ? <Text>{meta.error}</Text> : null}
  </>
);

/**
 * Only one field is mounted at a time, although `validate` checks both; the other one's error is
 * what the first test needs.
 */
const Login = ({ handleSubmit, isPhone, onSubmit }: Own & FormProps<Values>) => (
  <>
    <Field component={Input} name={isPhone ? 'phone' : 'email'} />
    <Text onPress={handleSubmit(onSubmit)}>send</Text>
  </>
);

/**
 * `config` is spread after the defaults, so a test can replace any of them. An `onSubmit` in `own`
 * would likewise replace the mock that is returned.
 */
function open(own: Partial<Own> = {}, config: Partial<FormConfig<Values, Own>> = {}) {
  const store = createStore(rootReducer);
  const BoundLogin = Form<Values, Own>({
    form: 'login',
    validate: ({ email, phone }) => ({
      email: email ? '' : 'email missing',
      phone: phone ? '' : 'phone missing',
    }),
    ...config,
  })(Login);
  const onSubmit = jest.fn();
  const { unmount } = render(
    <Provider store={store}>
      <BoundLogin onSubmit={onSubmit} {...own} />
    </Provider>,
  );
  return { store, unmount, onSubmit };
}

test('an error shows at the first try to send; a field that is not on show stops nothing', () => {
  const { onSubmit } = open();
  // The error exists from the start, but the field is untouched and so doesn't print it.
  expect(screen.queryByText('email missing')).toBeNull();
  fireEvent.press(screen.getByText('send'));
  expect(screen.getByText('email missing')).toBeTruthy();
  expect(onSubmit).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByTestId('email'), 'a@b.c');
  // Errors are worked out again from the new values at each rendering, so the text goes without
  // another press.
  expect(screen.queryByText('email missing')).toBeNull();
  fireEvent.press(screen.getByText('send'));
  // `phone` still fails its check, yet the values are sent, as no field of that name is mounted.
  expect(onSubmit).toHaveBeenCalledWith({ email: 'a@b.c' });
});

test.each([
  [true, undefined],
  [false, { phone: '1' }],
])('destroyOnUnmount %s', (destroyOnUnmount, values) => {
  const { store, unmount } = open({ isPhone: true }, { destroyOnUnmount });
  fireEvent.changeText(screen.getByTestId('phone'), '1');
  unmount();
  // A destroyed form has no entry or no values, and `?.` turns both into the undefined of the
  // first row.
  expect(store.getState().form.login?.values).toEqual(values);
});
