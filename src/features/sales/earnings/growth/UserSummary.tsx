/*
 * Shows three columns of equal width: the current points, the picture with the name, and the
 * actual level with a tag for the promotion month. The whole row is one button that calls onPress,
 * so its parts have no press handlers of their own. Level figures come from the props, but the
 * name is read from the session at render.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import type { UserLevel } from '#/features/sales/blocks/userLevel';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/**
 * Object keys are strings, so 1 and '1' find the same entry. The type admits undefined, which
 * makes the caller handle other values.
 */
const months: Record<string, { text: string; color: string } | undefined> = {
  1: { text: '晋级月', color: colors.red },
  0: { text: '非晋级月', color: '#FFFFFF33' },
};

interface Props {
  level: UserLevel;
  /** Of the user. */
  picture?: string;
  /** Shows where his points come from. */
  onPress: () => void;
}

/** The user between his points and the level that he holds. */
export function UserSummary({ level, picture, onPress }: Props) {
  // A missing flag becomes the key 'undefined', finds no entry and leaves the tag out, rather than
  // passing for 非晋级月.
  const month = months[String(level.is_promotion_month)];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="成长明细"
      activeOpacity={0.8}
      style={styles.row}
      onPress={onPress}
    >
      <FigureTile
        value={level.cur_exp ?? 0}
        name="当前积分"
        style={styles.side}
        valueStyle={styles.figure}
        nameStyle={styles.label}
      />
      <View style={styles.side}>
        <StaticIcon icon={picture} size={56} resizeMode="cover" style={styles.head} />
        <Text numberOfLines={1} style={styles.name}>
          {sessionInfo.app.sales_name}
        </Text>
      </View>
      <View style={styles.side}>
        <FigureTile
          value={level.level_name ?? '-'}
          name="实际薪级"
          valueStyle={styles.figure}
          nameStyle={styles.label}
        />
        {month && <Tag text={month.text} rectangle={false} style={{ backgroundColor: month.color }} />}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The head's radius of 28 is half the icon size of 56, which makes the picture a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 16, paddingHorizontal: 16 },
  side: { flex: 1, alignItems: 'center', gap: 6 },
  head: { borderRadius: 28, backgroundColor: '#FFFFFF1A' },
  name: { fontSize: 14, color: colors.white },
  figure: { fontSize: 22, color: colors.white },
  label: { color: '#FFFFFF99' },
});
