/*
 * Shows the rows and buttons of after-sales pages with fixed values. It keeps no state and passes
 * no handlers, so what appears depends on the props alone.
 */
import { DispatchButton } from '#/features/sales/trade/afterSales/details/DispatchButton';
import { ItemCmp } from '#/features/sales/trade/afterSales/details/ItemCmp';
import { Text, View } from '#/ui/common/primitives';
import { Sample } from './Sample';

/** What pages of cases after a sale show beside the blocks of all pages. */
export default function BlocksAfterSales() {
  // The first row leaves spaceBetween and border at their defaults, while the second turns both
  // off. The buttons differ in nothing but the numeric type, 1 to 3.
  return (
    <>
      <Sample name="ItemCmp: apart, side by side">
        <View style={{ marginHorizontal: -12 }}>
          <ItemCmp subTitle="取货方式" childView={<Text>司机上门取货</Text>} />
          <ItemCmp subTitle="处理人" childView={<Text>赵敏</Text>} spaceBetween={false} border={false} />
        </View>
      </Sample>
      <Sample name="DispatchButton">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginHorizontal: -2 }}>
          <DispatchButton type={1} />
          <DispatchButton type={2} />
          <DispatchButton type={3} />
        </View>
      </Sample>
    </>
  );
}
