/*
 * Lists a merchant's activities under tabs, one for each type. The mount effect shows the first
 * type and the tabs show later ones, both through list.show, whose argument reaches the request as
 * activity_type.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SaleActItem } from '#/features/sales/merchants/merchantDetail/shared/OfferCards';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { SalesList } from '#/shell/sales/SalesList';
import { Tabs } from '#/ui/sales/Tabs';
import { offerOperations } from './shared/operations';
import type { ActivityRecord } from './shared/records';

const { getCompanyAct } = callsOf(offerOperations);

interface Props {
  companyId?: Id;
  types: readonly { label: string; value?: Id }[];
  /** The type that is shown first. */
  activityType?: Id;
  onOpen: (activity: ActivityRecord) => void;
}

/** The activities that a merchant can take part in, by their type. */
export function ActivityList({ companyId, types, activityType, onOpen }: Props) {
  // Compared as text, so "11" finds 11. With the values 1 and 11, "11" gives place 1; an unknown 7
  // gives -1, which Math.max lifts to 0.
  const first = Math.max(
    0,
    types.findIndex(({ value }) => String(value) === String(activityType)),
  );
  // The initialiser runs once, so load keeps the companyId of the first render; another merchant
  // needs a fresh mount.
  const [list] = useState(
    () =>
      new PagedList<ActivityRecord, Id | undefined>({
        end: 'first answer',
        load: async (_, activity_type) => (await getCompanyAct({ companyId, activity_type })).activity_tag,
      }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: later ones are chosen by the tabs
  useEffect(() => {
    // Without types there is no first one to read a value from, so the list is filled with nothing
    // instead.
    if (types.length > 0) list.show(types[first].value);
    else list.fill([]);
  }, []);
  return (
    <View style={styles.fill}>
      {types.length > 0 && <Tabs tabs={types} activeTab={first} onChange={({ value }) => list.show(value)} />}
      <SalesList
        list={list}
        emptyText="暂无活动信息"
        loadAllText=""
        ItemSeparatorComponent={null}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <SaleActItem activity={item} onPress={() => onOpen(item)} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, list: { gap: 12, padding: 16 } });
