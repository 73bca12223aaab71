import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back after a value has changed, with the one before; not for the first value. */
export function useOnChange<Value>(value: Value, onChange: (before: Value) => void) {
  const last = useRef(value);
  const report = useEffectEvent(onChange);
  useEffect(() => {
    const before = last.current;
    last.current = value;
    if (!Object.is(before, value)) report(before);
  }, [value]);
}

/** The same, and for the first value too. */
export function useOnValue<Value>(value: Value, onValue: (isFirst: boolean) => void) {
  const isFirst = useRef(true);
  const report = useEffectEvent(onValue);
  useEffect(() => {
    report(isFirst.current);
    isFirst.current = false;
  }, [value]);
}
