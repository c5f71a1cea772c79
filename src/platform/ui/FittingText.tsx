import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

function shrink(text: Text | null) {
  const line = text as unknown as HTMLElement | null;
  if (!line) return;
  if (line.style.zoom) line.style.zoom = '';
  const { clientWidth, scrollWidth } = line;
  // Small letters aren't exactly as much narrower as they are lower.
  if (scrollWidth > clientWidth && clientWidth > 1) line.style.zoom = String((clientWidth - 1) / scrollWidth);
}

/** A line of text that is drawn smaller where it would be cut off. A browser has to be helped with that. */
export function FittingText(props: TextProps) {
  const text = useRef<Text>(null);

  useLayoutEffect(() => shrink(text.current));
  useLayoutEffect(() => {
    // A page that is still being laid out has less room than it will have. The browser wants changes of sizes that
    // follow from one another in frames of their own.
    const room = new ResizeObserver(() => requestAnimationFrame(() => shrink(text.current)));
    const line = text.current as unknown as HTMLElement;
    room.observe(line.parentElement as HTMLElement);
    return () => room.disconnect();
  }, []);

  return <Text ref={text} numberOfLines={1} {...props} />;
}
