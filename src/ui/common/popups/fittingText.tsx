import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { ScrollView } from '../primitives';
import { textOrElement } from '../primitives/textOrElement';
import type { TextStyle } from '../theme/resolve';

/** A popup's content. A text scrolls where the popup has no room for all of it; an element sees to that itself. */
export function fittingText(content: ReactNode, style: StyleProp<TextStyle>) {
  const body = textOrElement(content, style);
  if (body === null || body === content) return body;
  return (
    <ScrollView bounces={false} style={{ flexGrow: 0 }}>
      {body}
    </ScrollView>
  );
}
