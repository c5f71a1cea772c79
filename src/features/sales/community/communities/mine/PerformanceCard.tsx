import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { blockOperations, type MenuEntry } from '#/features/sales/blocks/operations';
import type { Figure } from '#/platform/numbers';
import { handleFloat } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import { dayText } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import { PopoverMenu } from '#/ui/sales/controls/PopoverMenu';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { communityOperations } from '../operations';
import type { Performance, PerformanceQuery } from './records';

const { getCityDate, getVipMenun } = callsOf(blockOperations);
const { getLevelMenu, getHlBdPerformance, getCManagerPerformance, getBdPerformance } =
  callsOf(communityOperations);

interface ShownFigure {
  name: string;
  field: string;
  /** Without it a figure shows as it comes. */
  format?: (value?: Figure) => string;
}

const asItComes = (value: Figure = '-') => String(value);

const salespeoples: ShownFigure[] = [
  { name: '社群数', field: 'community_cnt' },
  { name: '下单额', field: 'amount' },
  { name: '下单社群数', field: 'community_purchase_count' },
  { name: '社群客单价', field: 'community_amount_avg' },
  { name: '新增社群数', field: 'community_new' },
  { name: '新增下单用户', field: 'user_new' },
  { name: '下单用户数', field: 'user_cnt' },
  { name: '用户客单价', field: 'user_amount_avg' },
  { name: '团均sku数', field: 'community_sku_avg' },
  { name: '前台毛利额', field: 'gross_profit_margin' },
  { name: '前台毛利率', field: 'gross_profit_margin_rate' },
];
const managers: ShownFigure[] = [
  { name: '下单额', field: 'all_money', format: value => handleFloat(value, 2, true) },
  { name: '下单社群数', field: 'day_live', format: value => handleFloat(value) },
  { name: '社群客单价', field: 'community_avg', format: value => handleFloat(value) },
];

interface Menus {
  days: MenuEntry[];
  /** Only salespeople choose among these. */
  levels?: MenuEntry[];
  usual: PerformanceQuery;
}

const NO_PERIOD = -1;
const allLevels: MenuEntry[] = [{ name: '全部', value: 0 }];

async function loadSalespersons(): Promise<Menus> {
  const [days, known] = await Promise.all([getCityDate(), getLevelMenu()]);
  const levels = known.length > 0 ? known : allLevels;
  const usual = { date_type: days[0]?.value ?? NO_PERIOD, amount_type: levels[0].value };
  return { days, levels, usual };
}

async function loadManagers(): Promise<Menus> {
  const [days, pools] = await Promise.all([getCityDate(), getVipMenun()]);
  const pool_type = pools.findLast(({ is_default }) => Number(is_default))?.value;
  return { days, usual: { date_type: days[0]?.value, pool_type } };
}

/** Managers have figures of their own. */
const unlessManager = (ask: typeof getBdPerformance) => (query: PerformanceQuery) =>
  (sessionInfo.app.isManager ? getCManagerPerformance : ask)(query);

const kinds = {
  salesperson: { load: loadSalespersons, figures: salespeoples, ask: unlessManager(getHlBdPerformance) },
  manager: { load: loadManagers, figures: managers, ask: unlessManager(getBdPerformance) },
  /** One of a manager's salespeople, as he sees him. */
  member: { load: loadManagers, figures: managers, ask: getBdPerformance },
};

type Kind = keyof typeof kinds;

/** What the user of one of the community apps, or one of his salespeople, has sold in a period. */
export const PerformanceCard = ({ kind }: { kind: Kind }) => (
  <AnswerView isLasting load={kinds[kind].load} height={300}>
    {menus => <Card kind={kind} menus={menus} />}
  </AnswerView>
);

function Card({ kind, menus: { days, levels, usual } }: { kind: Kind; menus: Menus }) {
  const [query, change] = useState(usual);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {kind !== 'member' && <StaticIcon icon="icon/icon_yeji" size={22} style={styles.icon} />}
        <Text style={[styles.title, kind === 'member' && styles.day]}>
          {kind === 'member' ? dayText() : '业绩'}
        </Text>
        {levels && (
          <Choice
            entries={levels}
            value={query.amount_type}
            onChoose={amount_type => change({ ...query, amount_type })}
          />
        )}
        <Choice
          entries={days}
          value={query.date_type}
          onChoose={date_type => change({ ...query, date_type })}
        />
      </View>
      <AnswerView key={JSON.stringify(query)} load={() => kinds[kind].ask(query)} height={120}>
        {performance => <Figures kind={kind} performance={performance} />}
      </AnswerView>
    </View>
  );
}

const Figures = ({ kind, performance }: { kind: Kind; performance: Performance }) => (
  <View style={styles.figures}>
    {kinds[kind].figures.map(({ name, field, format = asItComes }) => {
      const explanation = performance[`${field}_desc`];
      return (
        <FigureTile
          key={field}
          nameFirst={kind === 'salesperson'}
          name={name}
          value={format(performance[field])}
          style={[styles.figure, { width: kind === 'salesperson' ? '25%' : '33%' }]}
          valueStyle={kind !== 'member' && styles.value}
          onPress={explanation ? () => nativeBridge.showToast(String(explanation)) : undefined}
        />
      );
    })}
  </View>
);

interface ChoiceProps {
  entries: readonly MenuEntry[];
  value?: number;
  onChoose: (value: number) => void;
}

const Choice = ({ entries, value, onChoose }: ChoiceProps) => (
  <PopoverMenu
    dataList={entries.map(entry => ({ title: entry.name, value: entry.value }))}
    placement="bottom"
    onSelect={onChoose}
  >
    <View style={styles.choice}>
      <Text style={styles.text}>{entries.find(entry => Number(entry.value) === Number(value))?.name}</Text>
      <StaticIcon icon="icon/iOS-arrow/arrow_down_black_small" size={20} />
    </View>
  </PopoverMenu>
);

const styles = StyleSheet.create({
  card: { gap: 12, marginTop: 12, padding: 12, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { borderRadius: 11 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  day: { fontSize: 12, fontWeight: 'normal' },
  choice: { minHeight: 32, flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 14, color: colors.ink },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  figure: { alignItems: 'center' },
  value: { fontSize: 18, fontWeight: 'normal' },
});
