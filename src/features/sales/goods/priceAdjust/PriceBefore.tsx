import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import type { PriceRequest } from './records';

interface Props {
  request: PriceRequest;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

/** What a card of a request ends with: the prices before it. */
export const PriceBefore = ({ request, children }: Props) => (
  <View style={styles.row}>
    <Text style={styles.text}>
      原价：<Text style={styles.struck}>{request.original_price_desc}</Text>
    </Text>
    <Text style={[styles.text, styles.struck, styles.package]}>{request.total_price_desc}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.silver,
  },
  text: { fontSize: 12, color: colors.grey },
  struck: { textDecorationLine: 'line-through' },
  package: { flexGrow: 1 },
});
