import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { isYes } from '#/platform/numbers';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { useDetailPage } from '../detailPage';
import type { CompanyProfile, StoreInfoRecord } from '../shared/records';

const clicks = salesClickIds.ViewNewStoreDetail;

interface ItemProps {
  title: string;
  desc?: string;
  color?: string;
  arrow?: boolean;
  onPress?: () => void;
}

const BaseItem = ({ title, desc = '', color = colors.ink, arrow = false, onPress }: ItemProps) => (
  <TouchableOpacity style={styles.item} disabled={!onPress} onPress={onPress}>
    <Text style={styles.title}>{title}</Text>
    <Text style={[styles.desc, { color }]} numberOfLines={1}>
      {desc}
    </Text>
    {arrow && <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={10} />}
  </TouchableOpacity>
);

interface Props {
  profile?: CompanyProfile;
  driver_infos?: NonNullable<StoreInfoRecord['base_info']>['driver_infos'];
  /** Managers only read. */
  isManager?: boolean;
}

const names = (list: readonly { name?: string }[]) => list.map(({ name }) => name).join('，');
const festivalStates: Record<number, string | undefined> = { 0: '去设置', 1: '不打烊' };

/** What kind of merchant he is, when he came last and who looks after his deliveries. */
export function BaseMes({ profile = {}, driver_infos = [], isManager = false }: Props) {
  const { onPressActions, clickCommon } = useDetailPage();
  const { company_main_type = [], manage_place = [], festival_info } = profile;

  /** A row that salespeople can change; `missing` calls for it. */
  const editable = (
    title: string,
    desc: string,
    missing: string,
    click: number,
    ...action: Parameters<typeof onPressActions>
  ) => (
    <BaseItem
      title={title}
      desc={desc || missing}
      color={desc && desc !== missing ? undefined : colors.blue}
      arrow={!isManager}
      onPress={
        isManager
          ? undefined
          : () => {
              clickCommon(click);
              onPressActions(...action);
            }
      }
    />
  );

  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        {editable('商户类型：', names(company_main_type), '去设置', clicks.storeType, 'SearchStoreType', {
          selectList: JSON.stringify(company_main_type),
        })}
        <BaseItem title="最后下单：" desc={profile.last_order_time || '-'} />
        {editable(
          '服务管家：',
          driver_infos[0]?.driverName ?? '',
          '未绑定',
          clicks.housekeeper,
          'ViewRiderAssign',
        )}
      </View>
      <View style={styles.column}>
        {editable(
          '经营场所：',
          names(manage_place.filter(({ is_choose }) => isYes(is_choose))),
          '去设置',
          clicks.storePlace,
          'ViewPlaceOfBusiness',
          { manage_place },
        )}
        <BaseItem title="最后登录：" desc={profile.last_login_time || '-'} />
        {!isEmpty(festival_info) &&
          editable(
            '春节状态：',
            festivalStates[Number(festival_info)] ?? ' ',
            '去设置',
            clicks.festival,
            'festival_info',
          )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  columns: {
    flexDirection: 'row',
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  column: { width: '50%', gap: 4 },
  item: { flexDirection: 'row', alignItems: 'center', height: 20 },
  title: { width: 60, fontSize: 12, color: colors.grey },
  desc: { flexShrink: 1, fontSize: 12 },
});
