/*
 * Draws a form row with a title on the left, a value or custom content on the right and an
 * optional arrow. It keeps no value of its own: the parent passes it in, and a press only calls
 * `onPress`.
 */
import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /**
   * A text gets the row's title style; an element is drawn as it is.
   */
  title?: string | ReactElement;
  /**
   * Empty or missing, it gives way to the prompt in the hint colour.
   */
  value?: string;
  /** Takes the place of the value. */
  children?: ReactNode;
  arrow?: boolean;
  /**
   * Without it the row is disabled, even if `arrow` is set.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of a form whose value is chosen elsewhere. */
export const SelectRow = ({ title, value, children, arrow, onPress, style }: Props) => (
  <TouchableOpacity activeOpacity={1} disabled={!onPress} style={[styles.row, style]} onPress={onPress}>
    {typeof title === 'string' ? <Text style={styles.title}>{title}</Text> : title}
    <View style={styles.value}>
      {children ?? <Text style={[styles.text, !value && styles.hint]}>{value || '请选择'}</Text>}
    </View>
    {arrow && <CommonIcon name="ic_arrow_right" size={14} color={colors.lightGrey} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 46, marginHorizontal: 16 },
  title: { fontSize: 14, fontWeight: '500', color: colors.ink },
  value: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', marginLeft: 16 },
  text: { fontSize: 14, color: colors.ink },
  hint: { color: colors.hint },
});
