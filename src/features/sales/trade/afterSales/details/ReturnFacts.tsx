import { StyleSheet, View } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { isEmpty } from '#/platform/functions';
import { money } from '#/platform/numbers';
import type { ReturnedGoods, ReturnedPacking } from './records';
import { joined, withoutBlanks } from './texts';

/** What a merchant has said about the goods that he sends back. */
export const ReturnFacts = ({ goods }: { goods: ReturnedGoods }) => (
  <DetailCard title="售后信息">
    <Facts
      hidesEmpty
      facts={[
        ['申请时间:', goods.apply_time_str],
        ['售后编号:', goods.return_id],
        ['申请原因:', goods.apply_reason],
        ['退货量:', joined(goods.return_num, goods.price_unit)],
        ['问题描述:', withoutBlanks(goods.company_remark)],
      ]}
    />
    {!isEmpty(goods.imgs) && (
      <LabelledRow label="照片凭证:">
        <PhotoGrid images={goods.imgs} size={48} />
      </LabelledRow>
    )}
  </DetailCard>
);

/** Boxes and the like that go back with the goods, and what the merchant gets for them. */
export const PackingFacts = ({ packing }: { packing: readonly ReturnedPacking[] }) => (
  <View style={styles.packing}>
    <DetailCard>
      {packing.map((box, index) => (
        <Facts
          // biome-ignore lint/suspicious/noArrayIndexKey: the list tells no two boxes apart
          key={index}
          hidesEmpty
          facts={[
            ['退包装物:', box.name],
            ['包装物数:', isEmpty(box.received_num) ? '' : joined(box.distribute_num, box.price_unit)],
            ['退款金额:', isEmpty(box.receive_amount) ? '' : `¥${money(box.real_amount)}`],
          ]}
        />
      ))}
    </DetailCard>
  </View>
);

const styles = StyleSheet.create({ packing: { marginHorizontal: 12 } });
