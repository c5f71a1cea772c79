import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  subTitle?: string;
  childView?: ReactNode;
  /** Pushes both to the ends of the row. */
  spaceBetween?: boolean;
  border?: boolean;
}

/** A row about a case whose value is a view of its own. */
export const ItemCmp = ({ subTitle = '', childView, spaceBetween = true, border = true }: Props) => (
  <View style={[styles.row, spaceBetween && styles.apart, border && styles.line]}>
    <Text style={styles.title}>{subTitle}</Text>
    {childView}
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  apart: { justifyContent: 'space-between' },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  title: { fontSize: 14, color: colors.ink },
});
