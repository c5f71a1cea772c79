import { action, type ObservableSet } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { readApart } from '#/shell/common/readApart';
import { deviceWidth } from '#/ui/common/theme/palette';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { StaticIcon } from '#/ui/sales/StaticIcon';

export type CompanyId = number | string;

interface Props {
  info: StoreCardData;
  /** The ids of all merchants that are ticked. */
  ticked: ObservableSet<CompanyId>;
}

const TICK_WIDTH = 50;

/** More than four figures take two ninths of the card each and scroll; fewer share it. */
function figureWidth(count: number) {
  const width =
    count > 4 ? (2 * (deviceWidth - 94)) / 9 : (deviceWidth - 74 - 8 * (count - 1)) / Math.max(count, 1);
  return Math.max(width, 64);
}

const toggle = action((ticked: ObservableSet<CompanyId>, id: CompanyId) => {
  if (!ticked.delete(id)) ticked.add(id);
});

/** A merchant to tick. */
export const AssignCompanyItem = observer(function AssignCompanyItem({ info, ticked }: Props) {
  const id = info.base_info?.assist_info?.company_id;
  if (id === undefined) return null;
  const isTicked = readApart(() => ticked.has(id));
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={info.base_info?.company_info?.company_name}
        aria-checked={isTicked}
        style={styles.tick}
        onPress={() => toggle(ticked, id)}
      >
        <StaticIcon icon={isTicked ? 'icon/dot_sel' : 'icon/unselect_company'} size={18} />
      </TouchableOpacity>
      <StoreCardItem data={info} quotaWidth={figureWidth(info.data_info?.length ?? 0)} style={styles.card} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  tick: { width: TICK_WIDTH, padding: 16 },
  card: { width: deviceWidth - TICK_WIDTH, marginHorizontal: 0 },
});
