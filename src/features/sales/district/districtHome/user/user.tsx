import { StyleSheet, Text, View } from 'react-native';
import { shownLevel, type UserLevel } from '#/features/sales/blocks/userLevel';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { LevelTag } from '#/ui/sales/levels/LevelTag';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** Where the manager works, and as what. */
export const positionText = () => `${sessionInfo.app.org_name ?? ''}-${sessionInfo.app.role_name ?? ''}`;

/** His picture, else the end of his name. */
export function Avatar({ image, size }: { image?: string; size: number }) {
  const round = { width: size, height: size, borderRadius: size / 2 };
  const name: string = sessionInfo.app.sales_name ?? '';
  if (image) return <StaticIcon icon={image} resizeMode="cover" style={round} />;
  if (!name) return null;
  return (
    <View style={[styles.initials, round]}>
      <Text style={[styles.initialsText, { fontSize: size / 3 }]}>{name.slice(-2)}</Text>
    </View>
  );
}

/** His level; one that is proposed goes before the one in force. */
export function UserLevelTag({ level = {} }: { level?: UserLevel }) {
  const { name, isDraft } = shownLevel(level);
  return <LevelTag level={name} text={isDraft ? `${name}·拟定` : name} />;
}

const styles = StyleSheet.create({
  initials: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.blue },
  initialsText: { fontWeight: 'bold', color: colors.white },
});
