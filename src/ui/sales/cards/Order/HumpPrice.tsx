/*
 * Renders a price as "¥ yuan.fraction" in one text, with the yuan in a nested text of their own so
 * that they can be styled apart.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, type TextProps } from '#/ui/common/primitives';
import type { TextStyle } from '#/ui/common/theme/resolve';

interface HumpPriceProps extends TextProps {
  price?: number | string;
  /** Of the whole yuan. */
  importStyle?: StyleProp<TextStyle>;
}

/** A price whose whole yuan stand out. */
export function HumpPrice({ price, style, importStyle, ...rest }: HumpPriceProps) {
  if (isEmpty(price)) return null;
  // 12 has no fraction and reads "¥ 12.00", while "8.5" reads "¥ 8.5": a fraction that is there is
  // neither padded nor rounded.
  const [yuan, fraction] = String(price).split('.');
  return (
    <Text {...rest} style={[styles.price, style]}>
      ¥ <Text style={[styles.yuan, importStyle]}>{yuan}</Text>.{fraction || '00'}
    </Text>
  );
}

const styles = CStyleSheet.create({
  price: { fontSize: '$font_size_tag' },
  yuan: { fontSize: '$font_size_sm' },
});
