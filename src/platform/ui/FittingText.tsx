import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps, useWindowDimensions } from 'react-native';

/** A line of text that is drawn smaller where it would be cut off. A browser has to be helped with that. */
export function FittingText(props: TextProps) {
  const text = useRef<Text>(null);
  // Another width of the window means another room for the text.
  useWindowDimensions();

  useLayoutEffect(() => {
    const line = text.current as unknown as HTMLElement;
    if (line.style.zoom) line.style.zoom = '';
    const { clientWidth, scrollWidth } = line;
    // Small letters aren't exactly as much narrower as they are lower.
    if (scrollWidth > clientWidth && clientWidth > 1)
      line.style.zoom = String((clientWidth - 1) / scrollWidth);
  });

  return <Text ref={text} numberOfLines={1} {...props} />;
}
