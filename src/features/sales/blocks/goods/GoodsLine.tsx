import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StoredPicture } from '#/ui/sales/StoredPicture';

interface Props {
  image?: string;
  /** Of the picture. */
  size?: number;
  name?: string;
  /** Over the corner of the picture. */
  label?: string;
  /** Before the picture. */
  left?: ReactNode;
  /** At the end of the name. */
  beside?: ReactNode;
  /** Under the name. */
  children?: ReactNode;
  /** At the end of the line. */
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Goods with their picture, and what a page tells of them. */
export const GoodsLine = ({ image, size = 72, name, label, left, beside, children, right, style }: Props) => (
  <View style={[styles.line, style]}>
    {left}
    <View>
      <StoredPicture name={image} size={size} style={styles.picture} />
      {label && <Text style={styles.label}>{label}</Text>}
    </View>
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {beside}
      </View>
      {children}
    </View>
    {right}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  picture: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 4,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.red,
  },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 18, fontWeight: 'bold', color: colors.ink },
});
