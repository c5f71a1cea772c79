import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { UserInfo } from '#/features/sales/blocks/userLevel';
import { isYes } from '#/platform/numbers';
import { bottomHeight, statusBarHeight } from '#/platform/screen';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import type { RouteName } from '#/shell/sales/routeNames';
import { signOut } from '#/shell/sales/signOut';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Separate } from '#/ui/sales/Separate';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { clickDistrict } from '../shared/clickDistrict';
import { Avatar, positionText, UserLevelTag } from './user';

const clicks = salesClickIds.ViewDistrictHome;

const pages = [
  { text: '成长专区', icon: 'icon/growth_area_item', page: 'ViewGrowthArea', click: clicks.growth },
  { text: '查看组织结构', icon: 'icon/view_org', page: 'OrgDetail', click: clicks.org },
  { text: '切换身份', icon: 'icon/switch_position', page: 'ChooseOrg', click: clicks.switchRole },
] as const;

function leave() {
  clickDistrict(clicks.logout);
  signOut();
}

function openFormerTabs() {
  clickDistrict(clicks.old);
  navigatorRegistry.reset('BManagerBottomTabNavigator');
}

interface RowProps {
  text: string;
  icon: string;
  onPress: () => void;
}

const Row = ({ text, icon, onPress }: RowProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <StaticIcon icon={icon} size={20} />
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

interface Props {
  user: UserInfo;
  /** Closes the panel and opens a page. */
  onOpen: (page: RouteName) => void;
}

/** Who the manager is, and what he can do about that. */
export const UserPanel = ({ user, onOpen }: Props) => (
  <View style={styles.panel}>
    <ScrollView>
      <View style={styles.user}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="更换头像"
          onPress={() => onOpen('ViewHeadPortraitSet')}
        >
          <Avatar image={user.user_info?.head_img} size={72} />
        </TouchableOpacity>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {user.user_info?.sales_name}
          </Text>
          <UserLevelTag level={user.level_info} />
        </View>
        <Text style={styles.position}>{positionText()}</Text>
      </View>
      {pages
        .filter(({ page }) => page !== 'ViewGrowthArea' || isYes(user.level_open))
        .map(({ text, icon, page, click }) => (
          <Row
            key={page}
            text={text}
            icon={icon}
            onPress={() => {
              clickDistrict(click);
              onOpen(page);
            }}
          />
        ))}
      <Row text="退出登录" icon="icon/logout_option" onPress={leave} />
    </ScrollView>
    <Separate />
    <TouchableOpacity accessibilityRole="button" style={styles.former} onPress={openFormerTabs}>
      <Text style={styles.formerText}>切回旧版本</Text>
      <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={12} />
    </TouchableOpacity>
    <Separate />
  </View>
);

const styles = StyleSheet.create({
  panel: { flex: 1, paddingTop: statusBarHeight, paddingBottom: Math.max(12, bottomHeight) },
  user: { alignItems: 'center', gap: 8, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 24 },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  position: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: colors.grey },
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  text: { fontSize: 14, color: colors.ink },
  former: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  formerText: { fontSize: 14, color: colors.grey },
});
