import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty, shortened } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import { GHScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { isPerson, type Ranked, RankedName } from './RankedName';

export interface TeamFigure {
  field: string;
  field_value?: string;
  field_desc?: string;
  /** A comparison: its name and its value. */
  field_dr_desc?: string;
  field_dr_value?: Figure;
  is_warning?: number;
  /** Explains a figure that leads nowhere. */
  field_toast?: string;
  field_click_url?: string;
}

export interface TeamMember extends Ranked {
  /** -1 leaves a place empty. */
  fields?: readonly (TeamFigure | -1)[];
}

const CELLS = 4;
const cellWidth = Math.floor((deviceWidth - 32) / CELLS);
const LONGEST_NAME = 12;

/** These lead to pages of their own, whatever else is said about them. */
const leading = ['amount', 'company_active', 'amount_fresh_ratio', 'fresh_active_ratio'];

function TeamListItemTab({ info, onClick }: { info: TeamFigure; onClick: () => void }) {
  const { field, field_value, field_desc = '', field_dr_desc = '', field_dr_value = '', field_toast } = info;
  const comparison = `${field_dr_desc}${field_dr_value}`;
  const warning = info.is_warning === 1 && styles.warning;
  const press = () => {
    if (leading.includes(field) || isEmpty(field_toast)) onClick();
    else nativeBridge.showToast(field_toast as string);
  };
  return (
    <TouchableOpacity activeOpacity={0.8} style={styles.cell} onPress={press}>
      <Text numberOfLines={1} style={[styles.value, warning]}>
        {field_value}
      </Text>
      <Text numberOfLines={2} style={[styles.desc, warning]}>
        {shortened(field_desc, LONGEST_NAME, LONGEST_NAME - 1)}
      </Text>
      {comparison !== '0' && <Text style={[styles.comparison, warning]}>{comparison}</Text>}
    </TouchableOpacity>
  );
}

interface Props {
  info: TeamMember;
  /** His place in the ranking, from 0. */
  index?: number;
  onClick: () => void;
  orderClick: (figure: TeamFigure, index: number) => void;
  /** Without it there is no way to his tasks. */
  taskClick?: () => void;
}

/** A salesperson or an organisation in the ranking of a team, with figures to leaf through. */
export function TeamListItem({ info, index, onClick, orderClick, taskClick }: Props) {
  const { fields = [] } = info;
  const [page, setPage] = useState(0);
  const pages = Math.ceil(fields.length / CELLS);
  return (
    <TouchableOpacity activeOpacity={0.8} style={styles.row} onPress={onClick}>
      <View style={styles.head}>
        <RankedName info={info} index={index} />
        {isPerson(info) && taskClick && sessionInfo.app.manageModel.show_activity_entry === 1 && (
          <Text accessibilityRole="button" style={styles.tasks} onPress={taskClick}>
            查看任务
          </Text>
        )}
      </View>
      <GHScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        style={styles.strip}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / (cellWidth * CELLS)))}
      >
        {fields.map((figure, place) =>
          typeof figure === 'object' ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
            <TeamListItemTab key={place} info={figure} onClick={() => orderClick(figure, place)} />
          ) : (
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
            <View key={place} style={styles.cell} />
          ),
        )}
      </GHScrollView>
      {pages > 1 && (
        <View style={styles.dots}>
          {Array.from({ length: pages }, (_, dot) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            <View key={dot} style={[styles.dot, dot === page && styles.currentDot]} />
          ))}
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { padding: 16, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
  tasks: { paddingVertical: 8, fontSize: 14, color: colors.blue },
  strip: { width: cellWidth * CELLS, flexGrow: 0 },
  cell: { width: cellWidth, alignItems: 'center', gap: 4, paddingHorizontal: 2 },
  value: { fontSize: 15, fontWeight: 'bold', color: colors.ink },
  desc: { fontSize: 12, textAlign: 'center', color: colors.darkGrey },
  comparison: { fontSize: 10, color: colors.grey },
  warning: { color: colors.red },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#D8D8D8' },
  currentDot: { backgroundColor: colors.blue },
});
