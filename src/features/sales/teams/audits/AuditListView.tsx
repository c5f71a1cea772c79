import { useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { same, shortened } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { PagedList } from '#/shell/common/PagedList';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Tabs } from '#/ui/sales/Tabs';
import { type AuditState, colorOf } from './records';

interface AuditRow {
  name?: string;
  state: AuditState;
  kind?: string;
  reason?: string;
}

/** What the lists are opened with. */
export interface AuditListParams {
  title?: string;
  /** How many requests wait for a decision. */
  data_count?: Id;
}

interface Props<Row> {
  params?: AuditListParams;
  /** All requests first, the open ones second; each with what the service knows it by. */
  tabs: readonly { title: string; status: number }[];
  list: PagedList<Row, number>;
  rowOf: (record: Row) => AuditRow;
  onOpen: (record: Row) => void;
}

/** Managers know the requests of either kind by the state of their own step. */
export const managerTabs = [
  { title: '全部', status: -1 },
  { title: '待审核', status: 0 },
  { title: '已通过', status: 1 },
  { title: '驳回', status: 2 },
];

const MAX_NAME = 16;

/** Requests of one kind, by how far they have come. */
export function AuditListView<Row>({ params = {}, tabs, list, rowOf, onOpen }: Props<Row>) {
  // Where none waits for a decision, the page begins with all of them.
  const [first] = useState(same(params.data_count, 0) ? 0 : 1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page begins with it once
  useEffect(() => void list.show(tabs[first].status), []);
  return (
    <SalesPage title={params.title} style={styles.title}>
      <Tabs
        tabs={tabs}
        activeTab={first}
        visibleTabsCount={tabs.length}
        styles={{ inActiveTextStyle: styles.otherTab }}
        onChange={({ status }) => list.show(status)}
      />
      <SalesList
        list={list}
        emptyText="暂无数据"
        ItemSeparatorComponent={null}
        renderItem={({ item }) => {
          const { name, state, kind, reason } = rowOf(item);
          return (
            <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={() => onOpen(item)}>
              <View style={styles.head}>
                <StaticIcon icon="icon/icon_shop_gray" />
                <Text numberOfLines={1} style={styles.name}>
                  {shortened(name, MAX_NAME)}
                </Text>
                <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" />
                <Text style={[styles.state, { color: colorOf(state) }]}>{state.text}</Text>
              </View>
              <Text style={styles.kind}>{kind}</Text>
              <Text style={styles.reason}>{reason}</Text>
            </TouchableOpacity>
          );
        }}
      />
    </SalesPage>
  );
}

const styles = StyleSheet.create({
  title: { backgroundColor: colors.white },
  otherTab: { color: colors.darkGrey },
  card: { marginBottom: 10, paddingHorizontal: 16, paddingBottom: 12, backgroundColor: colors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 46,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
  },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  state: { flexGrow: 1, fontSize: 14, textAlign: 'right' },
  kind: { marginTop: 12, fontSize: 14, color: colors.ink },
  reason: { marginTop: 6, fontSize: 12, lineHeight: 18, color: colors.grey },
});
