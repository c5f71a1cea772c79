import { StyleSheet, Text, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { RunningLamp } from '#/ui/common/RunningLamp';
import { colors } from '#/ui/common/theme/colors';
import type { NeedFigures } from './records';

const figures = [
  ['今日下单额', 'today_order_amount'],
  ['客单价', 'last_30_days_pct'],
  ['近30天频次', 'last_30_days_frequency'],
  ['未下单天数', 'no_order_day'],
] as const;

const WARNING = colors.red;

export const isOwn = ({ is_owner }: NeedFigures) => Number(is_owner) === 1;

/** Who looks after a category at a merchant's, and how the merchant does in it. */
export function NeedHead({ need }: { need: NeedFigures }) {
  const { owner_info, tips = [], order_describe } = need;
  const owner = isOwn(need) ? '我' : owner_info?.bd_name;
  return (
    <View style={styles.head}>
      {!isEmpty(owner) && <Text style={styles.owner}>{`${owner}负责的`}</Text>}
      {tips.length > 0 ? (
        <View style={styles.notice}>
          <CommonIcon name="ic_notice" size={14} color={WARNING} />
          <View style={styles.tips}>
            <RunningLamp
              horizontal
              data={tips.map(({ tip }) => tip)}
              style={styles.lamp}
              textStyle={styles.tip}
            />
          </View>
        </View>
      ) : (
        <View style={styles.gap} />
      )}
      {order_describe && (
        <View style={styles.figures}>
          {figures.map(([name, field]) => (
            <FigureTile
              key={field}
              name={name}
              value={order_describe[field] ?? '-'}
              style={styles.figure}
              valueStyle={styles.value}
              nameStyle={styles.name}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { paddingBottom: 12, backgroundColor: colors.white },
  owner: { paddingTop: 12, paddingHorizontal: 16, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  gap: { height: 24 },
  tips: { flex: 1 },
  lamp: { height: 38, backgroundColor: 'transparent' },
  tip: { fontSize: 12, color: WARNING },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, paddingHorizontal: 4 },
  value: { fontSize: 14 },
  name: { fontSize: 10 },
});
