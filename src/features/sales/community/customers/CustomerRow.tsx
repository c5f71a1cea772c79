import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty, shortened } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { CornerTag } from '#/ui/sales/cards/StoreListCard/tags';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Customer } from './records';

const LONGEST_NAME = 10;

const stateColors: Record<string, string | undefined> = { 1: colors.green, 2: '#FFA001' };

interface Props {
  customer: Customer;
  /** Stands below the rest. */
  footer?: ReactNode;
  onPress: () => void;
}

/** A customer to be won, in a list. */
export const CustomerRow = ({ customer, footer, onPress }: Props) => (
  <TouchableOpacity activeOpacity={0.8} style={styles.row} onPress={onPress}>
    <Text style={styles.name}>{shortened(customer.person_name, LONGEST_NAME)}</Text>
    <CornerTag
      info={{ name: customer.status }}
      isShowTag={!isEmpty(customer.status)}
      tagBgColor={stateColors[`${customer.status_code}`] ?? colors.grey}
      marginParentTop={16}
      tagClick={onPress}
    />
    {!isEmpty(customer.company_name) && (
      <View style={styles.line}>
        <StaticIcon icon="icon/icon_address_small" size={14} />
        <Text numberOfLines={2} style={styles.text}>
          {customer.company_name}
        </Text>
      </View>
    )}
    <View style={styles.line}>
      <StaticIcon icon="icon/icon_phone_small" size={14} />
      <Text style={styles.text}>{customer.phone}</Text>
    </View>
    {footer}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { gap: 8, marginBottom: 8, padding: 16, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  text: { flex: 1, fontSize: 14, color: colors.darkGrey },
});
