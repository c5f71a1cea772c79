import { useContext, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { blockOperations, type DateType } from '#/features/sales/blocks/operations';
import { listOf } from '#/platform/functions';
import { CurrentPage, type Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Segment } from '#/ui/sales/dataCards/Segment';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { FigureCard } from '../cards/FigureCard';
import { mineOperations } from '../operations';
import type { FigureGroup, MineFigure } from '../records';
import { openFigure } from './openFigure';

const { getDateTypeList } = callsOf(blockOperations);
const { getPersonCenterQuotaData } = callsOf(mineOperations);
const clicks = salesClickIds.Mine;

const groupClicks: Record<string, number | undefined> = {
  user_company_quota_config_value: clicks.storeMore,
  user_order_quota_config_value: clicks.orderMore,
  user_visit_quota_config_value: clicks.visitMore,
  user_ac_visit_quota_config_value: clicks.companyMore,
};
const figureClicks: Record<string, number | undefined> = salesClickIds.Quota;

interface GroupProps {
  group: FigureGroup;
  dateType: Id;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Figures of one kind, which lead to what they count. */
function Group({ group, dateType, onLayout }: GroupProps) {
  const navigation = useContext(CurrentPage);
  const { clickTrace } = usePageMoves();
  const { group_en_name = '', group_name, icon, more_name, more_click_url, quota_list } = group;

  const open = (link?: string, name?: string) =>
    navigation && link && openFigure(navigation, { link, name, dateType });

  function openAll() {
    const click = groupClicks[group_en_name];
    if (click) clickTrace(click, { visit_data_type: group_en_name });
    open(more_click_url);
  }

  function press({ quota_item_en_name = '', quota_item_ch_name, click_url }: MineFigure) {
    const click = figureClicks[quota_item_en_name];
    if (click) clickTrace(click);
    if (!click_url) return;
    open(click_url, quota_item_en_name);
    clickTrace(clicks.quotas, { data_name: quota_item_ch_name });
  }

  return (
    <FigureCard
      onLayout={onLayout}
      icon={icon}
      title={group_name}
      more={more_click_url ? more_name : undefined}
      onPress={openAll}
      figures={quota_list}
      titleKey="quota_item_ch_name"
      valueKey="quota_itme_value"
      onPressFigure={press}
    />
  );
}

interface Props {
  /** For each group of figures. */
  placeOf: (group: string) => (event: LayoutChangeEvent) => void;
}

/** The user's figures in a period of his choice. */
export function FiguresCard({ placeOf }: Props) {
  const { goPage, clickTrace } = usePageMoves();
  const [active, setActive] = useState(0);
  const choices = useAnswer(async (): Promise<DateType[]> => {
    const answer = listOf(await getDateTypeList());
    return answer.length > 0 ? answer : (choices.value ?? []);
  });
  const periods = choices.value ?? [];
  /** Of each period: an answer without a list doesn't take away what is there. */
  const known = useRef<Record<Id, FigureGroup[]>>({});
  const dateType = periods[active]?.date_type_id;

  async function loadGroups(date_type: Id) {
    const groups = await getPersonCenterQuotaData({ date_type });
    if (Array.isArray(groups)) known.current[date_type] = groups;
    return known.current[date_type] ?? [];
  }

  function choose(index: number, { date_type_name }: { date_type_name?: string }) {
    if (index === active) return;
    clickTrace(clicks.clickDateTab, { time_control: date_type_name });
    setActive(index);
  }

  return (
    <>
      <View style={styles.row}>
        <Text style={styles.title}>我的数据</Text>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={12}
          style={styles.edit}
          onPress={() => goPage('EditMineData')}
        >
          <StaticIcon icon="icon/mine_edit" size={14} />
          <Text style={styles.editText}>编辑</Text>
        </TouchableOpacity>
      </View>
      {periods.length > 0 && (
        <>
          <Segment tabs={periods} tabKey="date_type_name" activeTab={active} onPress={choose} />
          <Text style={styles.note}>本周、本月的数据为延迟数据，不包含今日数据</Text>
        </>
      )}
      {choices.hasFailed && periods.length === 0 && <LoadFailure height={100} onRetry={choices.refresh} />}
      {choices.isKnown && dateType === undefined && <Text style={styles.empty}>暂无数据</Text>}
      {dateType !== undefined && (
        <AnswerView load={loadGroups} choice={dateType}>
          {groups =>
            groups.length > 0 ? (
              groups.map(group => (
                <Group
                  key={group.group_en_name}
                  group={group}
                  dateType={dateType}
                  onLayout={placeOf(group.group_en_name ?? '')}
                />
              ))
            ) : (
              <Text style={styles.empty}>暂无数据</Text>
            )
          }
        </AnswerView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  edit: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  editText: { fontSize: 14, color: colors.blue },
  note: { fontSize: 12, color: colors.grey },
  empty: {
    borderRadius: 4,
    lineHeight: 100,
    fontSize: 12,
    textAlign: 'center',
    color: colors.grey,
    backgroundColor: colors.white,
  },
});
