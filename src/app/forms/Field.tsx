import { useEffect, type ComponentType } from 'react';

import { useBoundForm } from './FormContext';
import type { FormFieldProps } from './types';

type OwnProps<Props> = Omit<Props, 'input' | 'meta'>;

type FieldProps<Props> = OwnProps<Props> & {
  name: string;
  /** The renderer. Every other prop reaches it unchanged. */
  component: ComponentType<Props>;
};

/** One named value of the form around it. */
export function Field<Props extends { input: object }>({
  name,
  component,
  ...own
}: FieldProps<Props>) {
  const { values, errors, touched, change, touch, show } = useBoundForm();
  // eslint-disable-next-line react-hooks/exhaustive-deps -- `show` only notes the name
  useEffect(() => show(name), [name]);

  const Renderer = component as unknown as ComponentType<OwnProps<Props> & FormFieldProps>;
  return (
    <Renderer
      {...(own as unknown as OwnProps<Props>)}
      input={{
        name,
        value: values[name] ?? '',
        onChange: (value) => change(name, value),
        onBlur: () => touch(name),
        onFocus: () => {},
      }}
      meta={{ touched: Boolean(touched[name]), error: errors[name] || undefined }}
    />
  );
}
