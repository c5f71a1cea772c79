import { StyleSheet, Text, View } from 'react-native';
import { type FigureRange, splitFigure } from '#/corvel/core/splitFigure';
import { type Theme, useStyles } from './styles';

interface NumberProps {
  value: number | string;
  /** Marks a figure as rising or falling. */
  up?: boolean;
  /** Decimals. */
  bits?: number;
  /** Units for large figures. */
  range?: readonly FigureRange[];
}

/** A figure with small decimals. */
function Figure({ value, up, bits, range }: NumberProps) {
  const styles = useStyles(createStyles);
  const { integer, decimal, unit } = splitFigure(value, { decimals: bits, ranges: range });
  const trend = up !== undefined && (up ? styles.textUp : styles.textDown);
  return (
    <View style={styles.wrapper}>
      <Text style={[styles.integer, trend]}>{integer}</Text>
      {Boolean(decimal || unit) && (
        <Text style={[styles.decimal, trend]}>{`${decimal && `.${decimal}`}${unit}`}</Text>
      )}
      {up !== undefined && <View style={up ? styles.up : styles.down} />}
    </View>
  );
}

export { Figure as Number };

const triangle = {
  width: 0,
  height: 0,
  borderWidth: 3,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
};

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    wrapper: { flexDirection: 'row', alignItems: 'flex-end' },
    integer: { fontSize: theme.$font_size_xl, color: theme.$color_text_base },
    decimal: { marginBottom: 1, fontSize: theme.$font_size_base, color: theme.$color_text_base },
    textUp: { color: theme.$global_descendant },
    textDown: { color: theme.$global_important },
    up: {
      ...triangle,
      marginBottom: 5,
      borderTopColor: 'transparent',
      borderBottomColor: theme.$global_descendant,
    },
    down: {
      ...triangle,
      marginBottom: 1,
      borderTopColor: theme.$global_important,
      borderBottomColor: 'transparent',
    },
  });
