import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, View } from '../primitives';
import { rowLine } from '../rowLine';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';
import { Cell, type CellProps } from './cells';

/** Label and value stand on one line. */
const text = { fontSize: '$font_size', lineHeight: 20 } as const;

const listStyles = CStyleSheet.create({
  wrapper: { backgroundColor: '$container_bg_color' },
  titleText: { fontWeight: 'bold' },
  prefixWrapper: { width: 88, flexDirection: 'row', alignItems: 'center' },
  prefixLabel: { ...text, flexShrink: 1, fontWeight: 'bold', color: '$text_color' },
  // Stands in the gap before the value, so that five characters fit beside it.
  prefixRequired: { ...text, marginRight: -8, fontWeight: 'bold', color: '$warning_color' },
  contentLabel: { ...text, textAlign: 'left', color: '$text_color_secondary' },
  valueText: {},
  line: rowLine,
});

interface ListItemProps extends Omit<CellProps, 'title' | 'style' | 'styles'> {
  /** The label: a text, or an element that takes the whole column. `title` comes before `prefix`. */
  title?: ReactNode;
  prefix?: ReactNode;
  /** Shown while there is no value. */
  placehold?: string;
  required?: boolean;
  /** Shows an arrow. */
  clickable?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Over the row's own styles, and over those of its cell. */
  styles?: StyleOverrides & StyleOverrides<typeof listStyles>;
}

/** A row of a form: a label that may be marked as required, and the value that a press lets the user choose. */
export function ListItem({
  title,
  prefix,
  value,
  placehold,
  required = false,
  clickable = false,
  size = 'sm',
  valueAlign = 'left',
  style,
  styles: overrides,
  ...cell
}: ListItemProps) {
  const styles = useStyles(listStyles, overrides);
  const label = title ?? prefix;
  const isText = typeof label === 'string';
  const labelColumn = (
    <View style={styles.prefixWrapper}>
      <Text style={styles.prefixLabel} numberOfLines={1}>
        {label}
      </Text>
      {/* Its room is kept, so that all labels begin and end alike. */}
      <Text style={[styles.prefixRequired, !required && { color: 'transparent' }]}>*</Text>
    </View>
  );
  const noValue = isEmpty(value);
  return (
    <View style={[{ backgroundColor: '$container_bg_color' }, style]}>
      <Cell
        size={size}
        value={noValue ? placehold : value}
        valueAlign={valueAlign}
        rightIcon={clickable ? 'icon_right_outlined' : undefined}
        titleSlot={isText ? labelColumn : label}
        {...cell}
        styles={{
          ...styles,
          valueText: [noValue && { color: '$text_color_hint' }, styles.contentLabel, styles.valueText],
        }}
      />
      <View style={styles.line} />
    </View>
  );
}
