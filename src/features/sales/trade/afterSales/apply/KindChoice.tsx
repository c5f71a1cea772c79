/*
 * Lays out the goods in question above a list of choices, without knowing what the choices mean.
 * The caller supplies the wording and an `onPress` for each, so filtering, click tracking and
 * navigation remain its business. The separating line is left off the last row, whatever number of
 * kinds is passed.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { GoodItems } from '#/ui/sales/cards/SalesOrder/GoodItems';
import { Item } from '#/ui/sales/formRows/Item';
import { goodsOf } from '../goods';
import type { AfterSaleApplyItem } from '../records';

interface Props {
  item: AfterSaleApplyItem;
  /**
   * `name` is also the React key, so two kinds in one list must not share it.
   */
  kinds: readonly { name: string; note?: string; onPress: () => void }[];
}

/** A page that asks what should be done about some goods. */
export const KindChoice = ({ item, kinds }: Props) => (
  <SalesPage title="选择售后类型">
    <ScrollView contentContainerStyle={styles.sections}>
      <View style={styles.goods}>
        <GoodItems item={goodsOf(item)} showImg />
      </View>
      <View>
        {kinds.map(({ name, note, onPress }, index) => (
          <Item
            key={name}
            title={name}
            desc={note}
            showArrow
            showLine={index < kinds.length - 1}
            onPress={onPress}
          />
        ))}
      </View>
    </ScrollView>
  </SalesPage>
);

const styles = StyleSheet.create({
  sections: { gap: 12, paddingVertical: 12 },
  goods: { paddingHorizontal: 11, backgroundColor: colors.white },
});
