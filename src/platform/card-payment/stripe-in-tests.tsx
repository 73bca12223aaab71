/* Stands in for the card company's package, whose form is native. */
import type { CardForm as NativeForm } from '@stripe/stripe-react-native';
import { useEffect, useEffectEvent, useState, type ComponentProps } from 'react';
import { TextInput } from 'react-native';

type FormProps = ComponentProps<typeof NativeForm>;
type Report = (card: { complete: boolean }) => void;

const COMPLETE = '4242424242424242 1249 123'.length;

function Fields({ onReport }: { onReport?: Report }) {
  const [value, setValue] = useState('');
  const report = useEffectEvent(() => onReport?.({ complete: value.length === COMPLETE }));
  // Android's form also reports itself as it appears.
  useEffect(() => report(), [value]);
  return <TextInput onChangeText={setValue} testID="native-card" value={value} />;
}

/** An iPhone makes a new, empty form for each changed property. */
export const CardForm = ({ onFormComplete, ...properties }: FormProps) => (
  <Fields key={JSON.stringify(properties)} onReport={onFormComplete as Report} />
);

export const CardBrand = {};
export const confirmPayment = jest.fn();
export const handleURLCallback = jest.fn();
