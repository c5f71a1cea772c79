/*
 * Draws a row whose short place names become flexbox values; the caller's style comes last and can
 * override them.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

const places = {
  start: 'flex-start',
  end: 'flex-end',
  center: 'center',
  between: 'space-between',
  around: 'space-around',
} as const;

interface FlexProps extends ViewProps {
  justify?: keyof typeof places;
  align?: 'start' | 'end' | 'center' | 'stretch' | 'baseline';
}

/** Lays its children out in a row. */
export function Flex({ justify = 'start', align = 'center', style, ...rest }: FlexProps) {
  // Only start and end need the prefix: "end" becomes "flex-end", while "stretch" passes
  // unchanged.
  const alignItems = align === 'start' || align === 'end' ? places[align] : align;
  return <View {...rest} style={[styles.row, { justifyContent: places[justify], alignItems }, style]} />;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
