/*
 * Shows a figure with its whole part large and its decimals and unit smaller beside it.
 * splitFigure cuts the value into these parts, and an optional trend colours them and adds a
 * triangle.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type FigureRange, splitFigure } from '../base/core/splitFigure';
import { TrendTriangle } from '../base/core/TrendTriangle';
import { type Theme, useStyles, useTheme } from '../common/theme/plainStyles';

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
  const { $global_descendant, $global_important } = useTheme();
  const { integer, decimal, unit } = splitFigure(value, { decimals: bits, ranges: range });
  // Three cases: true is rising, false is falling, and undefined gives false here, which a style
  // list ignores, so the text keeps its base colour and no triangle is drawn.
  const trend = up !== undefined && (up ? styles.textUp : styles.textDown);
  return (
    <View style={styles.wrapper}>
      <Text style={[styles.integer, trend]}>{integer}</Text>
      {Boolean(decimal || unit) && (
        <Text style={[styles.decimal, trend]}>{`${decimal && `.${decimal}`}${unit}`}</Text>
      )}
      {up !== undefined && <TrendTriangle up={up} color={up ? $global_descendant : $global_important} />}
    </View>
  );
}

/**
 * Renamed only on export, so Number inside this module is still the global one; a module that
 * imports this name hides the global.
 */
export { Figure as Number };

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    wrapper: { flexDirection: 'row', alignItems: 'flex-end' },
    integer: { fontSize: theme.$font_size_xl, color: theme.$color_text_base },
    decimal: { marginBottom: 1, fontSize: theme.$font_size_base, color: theme.$color_text_base },
    textUp: { color: theme.$global_descendant },
    textDown: { color: theme.$global_important },
  });
