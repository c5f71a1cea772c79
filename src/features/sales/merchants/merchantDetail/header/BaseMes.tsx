import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { FittingText } from '#/ui/common/primitives';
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
  /** It must be read to its end. */
  isDate?: boolean;
  onPress?: () => void;
}

const BaseItem = ({ title, desc = '', color = colors.ink, arrow, isDate, onPress }: ItemProps) => (
  <TouchableOpacity style={styles.item} disabled={!onPress} onPress={onPress}>
    <Text style={styles.title}>{title}</Text>
    {isDate ? (
      <FittingText style={[styles.desc, { color }]}>{desc}</FittingText>
    ) : (
      <Text style={[styles.desc, { color }]} numberOfLines={1}>
        {desc}
      </Text>
    )}
    {arrow && <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={10} />}
  </TouchableOpacity>
);

interface EditableProps {
  title: string;
  desc?: string;
  /** Calls for a value. */
  missing?: string;
  isLocked: boolean;
  /** What a press is reported as, and what it opens. */
  click: number;
  action: string;
  params?: PageParams;
}

/** What salespeople can change. */
function EditableItem({ title, desc, missing = '去设置', isLocked, click, action, params }: EditableProps) {
  const { onPressActions, clickCommon } = useDetailPage();
  const edit = () => {
    clickCommon(click);
    onPressActions(action, params);
  };
  return (
    <BaseItem
      title={title}
      desc={desc || missing}
      color={isLocked || (desc && desc !== missing) ? undefined : colors.blue}
      arrow={!isLocked}
      onPress={isLocked ? undefined : edit}
    />
  );
}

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
  const { company_main_type = [], manage_place = [], festival_info } = profile;

  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        <EditableItem
          title="商户类型："
          desc={names(company_main_type)}
          isLocked={isManager}
          click={clicks.storeType}
          action="SearchStoreType"
          params={{ selectList: JSON.stringify(company_main_type) }}
        />
        <BaseItem isDate title="最后下单：" desc={profile.last_order_time || '-'} />
        <EditableItem
          title="服务管家："
          desc={driver_infos[0]?.driverName}
          missing="未绑定"
          isLocked={isManager}
          click={clicks.housekeeper}
          action="ViewRiderAssign"
        />
      </View>
      <View style={styles.column}>
        <EditableItem
          title="经营场所："
          desc={names(manage_place.filter(({ is_choose }) => isYes(is_choose)))}
          isLocked={isManager}
          click={clicks.storePlace}
          action="ViewPlaceOfBusiness"
          params={{ manage_place }}
        />
        <BaseItem isDate title="最后登录：" desc={profile.last_login_time || '-'} />
        {!isEmpty(festival_info) && (
          <EditableItem
            title="春节状态："
            desc={festivalStates[Number(festival_info)] ?? ' '}
            isLocked={isManager}
            click={clicks.festival}
            action="festival_info"
          />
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
  item: { flexDirection: 'row', alignItems: 'center', minHeight: 20 },
  title: { minWidth: 60, fontSize: 12, color: colors.grey },
  desc: { flexShrink: 1, fontSize: 12 },
});
