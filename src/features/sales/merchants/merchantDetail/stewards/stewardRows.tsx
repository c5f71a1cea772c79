import { StyleSheet, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import type { AnyPage } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { RiderInfoItemCard } from './RiderInfoItemCard';
import type { StewardListItem } from './records';

/** How a list draws stewards. A press opens one, to bind him to the merchant. */
export const stewardRows = (goPage: AnyPage['goPage'], companyId: Id) => ({
  ItemSeparatorComponent: Line,
  renderItem: ({ item }: { item: StewardListItem }) => (
    <RiderInfoItemCard
      info={item}
      onPress={() => goPage('ViewRiderAssign', { companyId, driverNum: item.driver_num })}
    />
  ),
});

const Line = () => (
  <View style={styles.white}>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  line: { height: StyleSheet.hairlineWidth, marginLeft: 16, backgroundColor: colors.silver },
});
