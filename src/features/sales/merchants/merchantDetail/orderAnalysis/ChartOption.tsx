import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { Text, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Form } from '#/ui/sales/Form';

type Metric = string | number;

const MOST = 2;

/** The choice after a press: always one metric or two. */
function withPressed(chosen: readonly Metric[], pressed: Metric): Metric[] {
  const others = chosen.filter(value => value !== pressed);
  if (others.length < chosen.length) return others.length > 0 ? others : [...chosen];
  return chosen.length < MOST ? [...chosen, pressed] : [...chosen];
}

interface Props {
  /** The metrics that the chart shows. */
  options?: readonly Metric[];
  data: readonly { label: string; value: Metric }[];
  onConfirm: (chosen: Metric[]) => void;
  onCancel: () => void;
}

/** Chooses what a chart shows. */
export function ChartOption({ options = [], data, onConfirm, onCancel }: Props) {
  const given = JSON.stringify(options);
  const [known, setKnown] = useState(given);
  const [chosen, choose] = useState<Metric[]>([...options]);
  if (known !== given) {
    setKnown(given);
    choose([...options]);
  }
  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text accessibilityRole="button" style={styles.cancel} onPress={onCancel}>
          取消
        </Text>
        <Text style={styles.title}>更多指标</Text>
        <Text accessibilityRole="button" style={styles.confirm} onPress={() => onConfirm(chosen)}>
          确定
        </Text>
      </View>
      <Form.CheckBox
        data={data}
        value={chosen}
        style={styles.grid}
        onChange={({ item }) => choose(withPressed(chosen, item.value))}
      />
      <Text style={styles.tip}>最多可选择2项，最少选择1项</Text>
      <View style={styles.end} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 16,
  },
  cancel: { fontSize: 14, lineHeight: 48, color: colors.darkGrey },
  title: { fontSize: 16, fontWeight: '500', color: colors.ink },
  confirm: { fontSize: 14, lineHeight: 48, color: colors.blue },
  grid: { paddingHorizontal: 16 },
  tip: { marginHorizontal: 16, marginVertical: 12, fontSize: 12, color: colors.grey },
  end: { height: bottomHeight },
});
