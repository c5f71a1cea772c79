import { StyleSheet, Text, View } from 'react-native';
import { statusBarHeight } from '#/platform/screen';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { sessionInfo } from '#/shell/sales/session';
import { signOut } from '#/shell/sales/signOut';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { TouchTick } from '#/ui/sales/TouchTick';

/** Who is signed in, and in which position; the ways to another one, and out. */
export function MineHeader() {
  const { goPage } = usePageMoves();
  const { sales_name = '', sale_code = '', org_path_name = '', role_name = '' } = sessionInfo.app;
  return (
    <View style={styles.header}>
      <LightStatusBar />
      <TouchTick
        tickModule="chooseOrg"
        accessibilityRole="button"
        style={styles.user}
        onPress={() => goPage('ChooseOrg')}
      >
        <Text numberOfLines={1} style={styles.name}>
          {`${sales_name} `}
          <Text style={styles.code}>{sale_code}</Text>
        </Text>
        <Text style={styles.position}>{`${org_path_name}-${role_name}> `}</Text>
      </TouchTick>
      <TouchTick tickModule="logout" accessibilityRole="button" style={styles.leave} onPress={signOut}>
        <Text style={styles.leaveText}>退出登录</Text>
      </TouchTick>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: statusBarHeight + 14,
    paddingHorizontal: 16,
    paddingBottom: 16,
    backgroundColor: colors.slate,
  },
  user: { flex: 1, gap: 6 },
  name: { fontSize: 20, fontWeight: 'bold', color: colors.white },
  code: { color: colors.green },
  position: { maxWidth: 200, fontSize: 12, lineHeight: 18, color: colors.lightGrey },
  leave: { paddingHorizontal: 14, borderWidth: 1, borderRadius: 16, borderColor: colors.white },
  leaveText: { fontSize: 12, lineHeight: 30, color: colors.white },
});
