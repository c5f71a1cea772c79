import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { MerchantTasks } from '#/features/sales/fieldWork/tasks/shared/MerchantTasks';
import { isYes } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { SmallTag } from '../../../blocks/SmallTag';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { CardHeader } from './CardHeader';
import { RowItem } from './RowItem';
import { cardStyles } from './styles';

/** Where the messages of the store dynamics lead, by what they are about. */
const orderLists: Record<string, { tabPosition?: number } | undefined> = {
  un_confirm: {},
  un_pay: {},
  after_sale: { tabPosition: 1 },
};

const looks = {
  新版: { color: colors.blue, ground: '#3072F626' },
  旧版: { color: colors.darkGrey, ground: '#66666626' },
};

interface EntryProps {
  count?: number;
  /** Which task centre it leads to. */
  version: keyof typeof looks;
  onPress: () => void;
}

const TaskEntry = ({ count, version, onPress }: EntryProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.entry} onPress={onPress}>
    <StaticIcon icon="icon/icon_task" />
    <Text style={styles.text}>
      有<Text style={styles.count}> {count ?? '-'} </Text>项任务待完成
    </Text>
    <SmallTag text={version} {...looks[version]} />
    <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" />
  </TouchableOpacity>
);

/** What is to be done with the merchant, and what has happened with his orders. */
export const StoreDynamicsCard = observer(({ tasks }: { tasks: MerchantTasks }) => {
  const merchant = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  const { is_show_new_task, is_show_old_task } = merchant.info.task_config ?? {};
  const [hasNew, hasOld] = [is_show_new_task, is_show_old_task].map(flag => isYes(flag));

  useEffect(() => {
    merchant.dynamic.refresh();
  }, [merchant]);

  return (
    <View style={styles.card}>
      {hasNew && (
        <TaskEntry
          count={tasks.skuTaskList?.length}
          version="新版"
          onPress={() => onPressActions('ViewTaskCenter')}
        />
      )}
      {hasNew && hasOld && <View style={[cardStyles.line, styles.line]} />}
      {hasOld && (
        <TaskEntry
          count={tasks.allTaskCount}
          version="旧版"
          onPress={() => {
            clickCommon(salesClickIds.StoreDetail.viewTask);
            onPressActions('ViewTaskToday');
          }}
        />
      )}
      <View style={styles.band} />
      <CardHeader title="门店动态" />
      <AnswerView answer={merchant.dynamic} height={60}>
        {rows =>
          rows.length === 0 ? (
            <EmptyPlaceholder tip="暂无门店动态" centerY style={cardStyles.empty} />
          ) : (
            <View style={[cardStyles.box, styles.rows]}>
              {rows.map(({ field_key = '', field_desc }) => (
                <RowItem
                  key={`${field_key} ${field_desc}`}
                  message={field_desc}
                  showBtn={field_key !== 'key_company'}
                  onPress={() => {
                    const params = orderLists[field_key];
                    if (params) onPressActions('ViewOrderList', params);
                  }}
                />
              ))}
            </View>
          )
        }
      </AnswerView>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { borderTopWidth: 12, borderTopColor: colors.ground, backgroundColor: colors.white },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6, margin: 16 },
  text: { flex: 1, fontSize: 14, color: colors.ink },
  count: { fontWeight: 'bold', color: colors.blue },
  line: { marginLeft: 16 },
  band: { height: 12, backgroundColor: colors.ground },
  rows: { marginBottom: 16 },
});
