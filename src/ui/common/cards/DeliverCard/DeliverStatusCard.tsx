/*
 * Draws a row of figures, each with its label below and, if it has a colour, a dot before the
 * label. The card maps its list to items and hands the same style overrides to each; an item can
 * also be used alone. The card draws nothing for an empty list.
 */
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, View } from '../../primitives';
import type { StyleOverrides } from '../../theme/mergeStyles';
import { useStyles } from '../../theme/Provider';
import type { ViewStyle } from '../../theme/resolve';

export interface DeliverStatus {
  statusString?: string;
  /**
   * Drawn without a check, so 0 shows as "0".
   */
  number?: number | string;
  /** Of the dot before the text, which is left out without one. */
  color?: string;
}

/**
 * The dot is round because its radius of 4 is half its side of 8. Its colour comes from the data,
 * not from here.
 */
const itemStyles = CStyleSheet.create({
  wrap: { alignItems: 'center' },
  number: { marginBottom: 5, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  statusWrap: { flexDirection: 'row', alignItems: 'center' },
  status: { width: 8, height: 8, marginRight: 4, borderRadius: 4 },
  statusText: { fontSize: '$font_size_hint', color: '$text_color_secondary' },
});

export interface DeliverStatusItemProps {
  data: DeliverStatus;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof itemStyles>;
}

/** A figure above what it counts. */
export function DeliverStatusItem({ data, style, styles: overrides }: DeliverStatusItemProps) {
  const styles = useStyles(itemStyles, overrides);
  const { number, color, statusString } = data;
  return (
    <View style={[styles.wrap, style]}>
      <Text style={styles.number}>{number}</Text>
      <View style={styles.statusWrap}>
        {color && <View style={[styles.status, { backgroundColor: color }]} />}
        <Text style={styles.statusText}>{statusString}</Text>
      </View>
    </View>
  );
}

export interface DeliverStatusCardProps {
  data?: readonly DeliverStatus[];
  style?: StyleProp<ViewStyle>;
  /**
   * Inside the card this name hides the module's `itemStyles`. When it is undefined, the items
   * fall back on those defaults.
   */
  itemStyles?: DeliverStatusItemProps['styles'];
}

/** How many deliveries are in each state. */
export function DeliverStatusCard({ data = [], itemStyles, style }: DeliverStatusCardProps) {
  // A missing list counts as empty through the default value, which replaces undefined but not
  // null.
  if (data.length === 0) return null;
  return (
    <View style={[styles.row, style]}>
      {data.map((status, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a figure is its place
        <DeliverStatusItem key={index} data={status} styles={itemStyles} />
      ))}
    </View>
  );
}

/**
 * Items have no width of their own here, so the free room goes between them: two stand at the
 * edges, a single one at the start.
 */
const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: '$container_bg_color',
  },
});
