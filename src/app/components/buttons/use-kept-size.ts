import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The size of a button with its label, so that it stays as it is while a spinner runs. */
export function useKeptSize(isLoading: boolean) {
  const [size, setSize] = useState<{ width: number; height: number }>();

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (isLoading || !layout.width || !layout.height) return;
    setSize({ width: layout.width, height: layout.height });
  }

  return { onLayout, keptSize: isLoading ? size : undefined };
}
