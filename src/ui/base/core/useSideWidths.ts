import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Measures what stands left and right of a centred title, which must keep clear of the wider side. */
export function useSideWidths() {
  const [widths, setWidths] = useState({ left: 0, right: 0 });
  const measure =
    (side: keyof typeof widths) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      setWidths(known => ({ ...known, [side]: nativeEvent.layout.width }));
  return [widths, measure] as const;
}
