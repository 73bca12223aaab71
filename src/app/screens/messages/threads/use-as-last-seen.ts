import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * Follows a value while the screen is in front, and catches up when it returns there. A list that
 * is drawn measures its rows, which out of sight is slow enough to hold up the chat above it.
 */
export function useAsLastSeen<Value>(value: Value) {
  const isFocused = useIsFocused();
  const [seen, setSeen] = useState(value);
  if (isFocused && seen !== value) setSeen(value);
  return isFocused ? value : seen;
}
