import { useState } from 'react';
import { withPoint } from '../numbers';

/**
 * For a field whose owner takes nothing but whole numbers: a point stays in it while it is typed into. Without it, the 5 of
 * 12.5 would be added to 12.
 */
export function useKeptPoint(value: string | number | undefined, onChangeText: (text: string) => void) {
  const [hasPoint, setHasPoint] = useState(false);
  return {
    value: `${value ?? ''}${hasPoint ? '.' : ''}`,
    onChangeText(text: string) {
      setHasPoint(withPoint(text).includes('.'));
      onChangeText(text);
    },
    onBlur: () => setHasPoint(false),
  };
}
