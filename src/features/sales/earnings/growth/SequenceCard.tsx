/*
 * Draws the level badge with the name, the range of points, the current points and a progress bar
 * between this level and the next. shownLevel decides which name and title appear and whether the
 * 拟定 tag is added. That one name also picks the badge, the bar's track colour and the label at the
 * bar's left end, so these agree. Managers see no title and no dividing line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { promotionProgress, shownLevel, type UserLevel } from '#/features/sales/blocks/userLevel';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { Sequence } from '#/ui/sales/levels/badges';
import { progressColor } from '#/ui/sales/levels/colors';
import { Progress } from '#/ui/sales/levels/Progress';

/** The badge of the user's level, with his way to the next one. */
export function SequenceCard({ level }: { level: UserLevel }) {
  const { name, title, isDraft } = shownLevel(level);
  // These defaults fill in for undefined alone and serve the texts alone: promotionProgress gets
  // the whole level and reads it for itself. A level with cur_exp 120 between 100 and 200 shows
  // 积分范围 100/200 and 当前积分 120.
  const { cur_exp = 0, cur_level_exp_require = 0, next_level_exp_require = 0, next_level_name = '-' } = level;
  return (
    <Sequence level={name} style={styles.badge}>
      <View style={styles.content}>
        <View style={styles.row}>
          <Text style={styles.name}>{name}</Text>
          {!sessionInfo.app.isManager && (
            <>
              <View style={styles.line} />
              <Text numberOfLines={1} style={styles.name}>
                {title}
              </Text>
            </>
          )}
          {isDraft && <Tag text="拟定" rectangle={false} style={styles.tag} />}
        </View>
        <Text style={styles.text}>{`积分范围 ${cur_level_exp_require}/${next_level_exp_require}`}</Text>
        <Text style={styles.text}>{`当前积分 ${cur_exp}`}</Text>
        <View style={styles.way}>
          <Progress
            percent={promotionProgress(level)}
            height={8}
            style={{ backgroundColor: progressColor(name) }}
            barStyle={styles.reached}
          />
          <View style={styles.ends}>
            <Text style={styles.text}>{name}</Text>
            <Text style={styles.text}>{next_level_name}</Text>
          </View>
        </View>
      </View>
    </Sequence>
  );
}

/**
 * The automatic top margin of `way` takes up the spare height of `content`, which keeps the bar at
 * the lower edge of the badge.
 */
const styles = StyleSheet.create({
  badge: { marginHorizontal: 16, borderRadius: 8, overflow: 'hidden' },
  content: { flex: 1, gap: 4, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.white },
  line: { width: 1, height: 14, backgroundColor: '#FFFFFF80' },
  tag: { backgroundColor: '#FFFFFF40' },
  text: { fontSize: 12, color: colors.white },
  way: { marginTop: 'auto', gap: 4 },
  reached: { backgroundColor: colors.white },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
