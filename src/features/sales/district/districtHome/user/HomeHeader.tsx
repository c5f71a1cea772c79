import { Animated, StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import type { UserInfo } from '#/features/sales/blocks/userLevel';
import { statusBarHeight } from '#/platform/screen';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Avatar, positionText, UserLevelTag } from './user';

export const HEADER_HEIGHT = 72;

interface Props {
  user: UserInfo;
  /** How far the page below has been scrolled. The header grows smaller with it. */
  offset: Animated.Value;
  onOpen: () => void;
  onSearch: () => void;
}

/** Greets the manager. It lies over the page, so that the page stands still while it changes. */
export function HomeHeader({ user, offset, onOpen, onSearch }: Props) {
  const between = (from: number, to: number, end = 50) =>
    offset.interpolate({ inputRange: [0, end], outputRange: [from, to], extrapolate: 'clamp' });
  return (
    <View style={styles.header}>
      <Animated.View style={[styles.row, { height: between(HEADER_HEIGHT, 44) }]}>
        <TouchableWithoutFeedback accessibilityRole="button" accessibilityLabel="个人信息" onPress={onOpen}>
          <View style={styles.user}>
            <StaticIcon icon="icon/option_meun" size={20} />
            <Animated.View
              style={{ transform: [{ translateX: between(0, -8) }, { scale: between(1, 0.66) }] }}
            >
              <Avatar image={user.user_info?.head_img} size={48} />
            </Animated.View>
            <Animated.View style={[styles.texts, { transform: [{ translateY: between(0, 12) }] }]}>
              <Animated.View style={[styles.line, { transform: [{ translateX: between(0, -16) }] }]}>
                <Animated.Text numberOfLines={1} style={[styles.name, { fontSize: between(16, 14) }]}>
                  {`Hi,${sessionInfo.app.sales_name ?? ''}`}
                </Animated.Text>
                <UserLevelTag level={user.level_info} />
              </Animated.View>
              <Animated.Text numberOfLines={1} style={[styles.position, { opacity: between(1, 0, 40) }]}>
                {positionText()}
              </Animated.Text>
            </Animated.View>
          </View>
        </TouchableWithoutFeedback>
        <IconButton icon="icon/district_serach" label="搜索" size={20} onPress={onSearch} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingTop: statusBarHeight,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, overflow: 'hidden' },
  user: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, lineHeight: 22, fontWeight: 'bold', color: colors.ink },
  position: { fontSize: 12, lineHeight: 16, color: colors.grey },
});
