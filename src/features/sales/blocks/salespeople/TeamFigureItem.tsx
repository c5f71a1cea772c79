import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { handleFloat } from '#/platform/numbers';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { SegmentProgress } from '#/ui/sales/controls/SegmentProgress';
import { TabInfo } from '#/ui/sales/dataCards/figures';
import { type Ranked, RankedName } from './RankedName';

export interface TeamFigures extends Ranked {
  company_new?: number;
  company_resur?: number;
  day_live?: number;
  sku_avg?: number;
  all_money?: number;
  /** The figure that is shown large. */
  filter?: string;
  /** How far the bar above the row reaches, and what would fill it. */
  newValue?: number;
  totalValue?: number;
}

const money = (amount: unknown) => handleFloat(amount, 2, true);
const figures = [
  { key: 'company_new', title: '新开', write: handleFloat },
  { key: 'company_resur', title: '复活', write: handleFloat },
  { key: 'day_live', title: '日活', write: handleFloat },
  { key: 'sku_avg', title: 'SKU', write: handleFloat },
  { key: 'all_money', title: '订单总额', write: money },
] as const;
const CELL = 100 / figures.length;

interface Props {
  info: TeamFigures;
  /** The place in a ranking, from 0. */
  index?: number;
  onClick: () => void;
  showProgress?: boolean;
  /** The amount of the orders was pressed. */
  amoutClick?: () => void;
}

/** A salesperson or an organisation with the same five figures on every row, of which one is shown large. */
export function TeamFigureItem({ info, index, onClick, showProgress = true, amoutClick }: Props) {
  const { newValue = 0, totalValue = 0 } = info;
  const large = figures.find(({ key }) => key === info.filter);
  return (
    <TouchableOpacity activeOpacity={0.8} style={styles.card} onPress={onClick}>
      {showProgress && (
        <SegmentProgress
          height={12}
          total={totalValue}
          list={[{ number: newValue, color: '#FA7070', from: 'left' }]}
          autoStyle={styles.bar}
        />
      )}
      <View style={styles.head}>
        <RankedName info={info} index={index} />
        {large && (
          <Text style={styles.large}>
            {large.key === 'all_money' && '¥'}
            {large.write(info[large.key])}
          </Text>
        )}
      </View>
      <View style={styles.figures}>
        <View style={styles.cells}>
          <TabInfo
            colums={5}
            tabs={figures.map(({ key, title, write }) => ({ key, title, value: write(info[key]) }))}
            onPress={key => (key === 'all_money' ? amoutClick?.() : onClick())}
          />
          {figures.slice(1).map(({ key }, index) => (
            <View key={key} style={[styles.divider, { left: `${(index + 1) * CELL}%` }]} />
          ))}
        </View>
        <CommonIcon name="ic_arrow_right" size={12} color={colors.grey} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 4, overflow: 'hidden', backgroundColor: colors.white },
  bar: { borderRadius: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  large: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  figures: { flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  cells: { flex: 1, justifyContent: 'center' },
  divider: {
    position: 'absolute',
    width: StyleSheet.hairlineWidth,
    height: 20,
    backgroundColor: colors.silver,
  },
});
