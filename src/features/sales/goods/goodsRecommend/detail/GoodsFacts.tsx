import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { RESIZE_METHOD } from '#/platform/images';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { AutoSizeImage } from '#/ui/sales/levels/AutoSizeImage';
import type { GoodsDetail } from '../records';
import { picturesOf } from './picturesOf';
import { SectionTitle } from './SectionTitle';
import { Sheet } from './Sheet';

const { more } = salesClickIds.ViewGoodDetail;

type Attributes = NonNullable<NonNullable<GoodsDetail['detail']>['all_attrs']>;

const SHOWN = 5;

const AttributeList = ({ list }: { list: Attributes }) => (
  <View style={styles.box}>
    {list.map(({ type_name, attr_name }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a name may have several values
      <View key={index} style={styles.row}>
        <Text style={styles.label}>{type_name}</Text>
        <Text style={styles.value}>{attr_name}</Text>
      </View>
    ))}
  </View>
);

interface Props {
  goods: GoodsDetail;
  report: (click: number) => void;
}

/** What goods are made of, in words and pictures. */
export function GoodsFacts({ goods, report }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { all_attrs = [], detail_pics } = goods.detail ?? {};
  const toggle = () => {
    report(more);
    setOpen(!isOpen);
  };
  return (
    <View style={styles.section}>
      <SectionTitle zh="详情" en="SPEECH" />
      <View style={styles.facts}>
        {all_attrs.length > 0 && <AttributeList list={all_attrs.slice(0, SHOWN)} />}
        {all_attrs.length > SHOWN && (
          <TouchableOpacity accessibilityRole="button" style={styles.more} onPress={toggle}>
            <Text style={styles.moreText}>查看更多</Text>
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.pictures}>
        {picturesOf(detail_pics).map((uri, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
          <AutoSizeImage key={index} source={{ uri }} resizeMethod={RESIZE_METHOD} style={styles.picture} />
        ))}
      </View>
      <Sheet
        title="详情"
        isOpen={isOpen}
        onClose={toggle}
        footer={<BottomBtn text="我已了解" onPress={toggle} />}
      >
        <AttributeList list={all_attrs} />
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 16, backgroundColor: colors.white },
  facts: { marginHorizontal: 16 },
  box: { paddingVertical: 8, paddingHorizontal: 12, backgroundColor: '#F8F8F8' },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  label: { width: 84, fontSize: 12, lineHeight: 18, color: colors.grey },
  value: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.ink },
  more: { height: 44, justifyContent: 'center', backgroundColor: '#F8F8F8' },
  moreText: { fontSize: 12, textAlign: 'center', color: colors.grey },
  pictures: { gap: 12, marginTop: 16 },
  picture: { width: '100%' },
});
