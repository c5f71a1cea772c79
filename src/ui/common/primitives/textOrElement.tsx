import { isValidElement, type ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import type { TextStyle } from '../theme/resolve';
import { Text } from './Text';

/** Many properties of the kit take a text, which gets the component's style, or an element, which keeps its own. */
export function textOrElement(content: ReactNode, style: StyleProp<TextStyle>, numberOfLines?: number) {
  if (typeof content !== 'string' && typeof content !== 'number')
    return isValidElement(content) ? content : null;
  return (
    <Text style={style} numberOfLines={numberOfLines}>
      {content}
    </Text>
  );
}
