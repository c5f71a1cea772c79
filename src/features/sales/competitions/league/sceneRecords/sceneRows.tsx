/*
 * Draws the list of a season's scenes as a table: a title line, and a row to press for each scene.
 * The title and the rows take their column widths from the same styles, so a change of one width
 * moves both. A row picks its result badge from a small table by the scene's result, and adds a
 * red line below when the result was set by hand.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BackImg } from '../shared/BackImg';
import type { SceneRecord } from '../shared/records';

/** What stands above the rows. */
export const RecordSceneTitle = () => (
  <View style={styles.header}>
    <Text style={[styles.scene, styles.name]}>场次</Text>
    <Text style={[styles.result, styles.name]}>战绩</Text>
    <Text style={[styles.rival, styles.name]}>对手</Text>
    <View style={styles.end}>
      <Text style={[styles.score, styles.name]}>所得积分</Text>
      <View style={styles.arrow} />
    </View>
  </View>
);

/**
 * The row itself knows nothing of where it leads: pressing it anywhere calls onPress, and the
 * arrow is only a picture.
 */
interface Props {
  record: SceneRecord;
  onPress: () => void;
}

/** How one scene of a season went. */
export function RecordSceneItem({ record, onPress }: Props) {
  // The two fields on manual setting are read further down instead, because the notice is the only
  // place that needs them. A missing reason leaves just the label there.
  const { scene_name, rival_name, pk_score, pk_result } = record;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.item} onPress={onPress}>
      <View style={styles.row}>
        <Text numberOfLines={2} style={[styles.scene, styles.text]}>
          {scene_name}
        </Text>
        <View style={styles.result}>
          <Result result={pk_result} />
        </View>
        <Text numberOfLines={2} style={[styles.rival, styles.text]}>
          {rival_name}
        </Text>
        <View style={styles.end}>
          <Text numberOfLines={2} style={[styles.score, styles.text]}>
            {pk_score}
          </Text>
          <StaticIcon icon="icon/right_dark_grey_arrow" size={12} style={styles.arrow} />
        </View>
      </View>
      {Number(record.is_manual_setting) === 1 && (
        <View style={styles.notice}>
          <CommonIcon name="ic_notice" size={12} color={colors.red} />
          <Text numberOfLines={1} style={styles.noticeText}>
            {`场次结果调整：${record.manual_setting_reason ?? ''}`}
          </Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * Keyed by the result as text, so 1 and "1" find the same entry. A result of 0 is handled before
 * the lookup and has no place here.
 */
const ended: Record<string, { text: string; image: string } | undefined> = {
  1: { text: '胜利', image: 'icon/success_back_red' },
  2: { text: '失败', image: 'icon/success_fail_gray' },
};

/**
 * Turns a result into what the second column shows. The default covers a scene that has no result
 * field yet, which then counts as running.
 */
function Result({ result = 0 }: { result?: number | string }) {
  // Number makes 0, "0", null and an empty text alike, so each of them reads as still running.
  if (Number(result) === 0) return <Text style={styles.running}>进行中</Text>;
  const badge = ended[result];
  // A result without an entry, such as 3, leaves the column blank, while the cell around it keeps
  // its width and the other columns stay in line.
  return (
    badge && (
      <View style={styles.badge}>
        <BackImg icon={badge.image} />
        <Text style={styles.badgeText}>{badge.text}</Text>
      </View>
    )
  );
}

/**
 * The four columns take 20%, 18%, 33% and 29%, which makes 100% of what is left after the padding
 * of 12 that header and item share. The arrow's 36 is kept free in the title line too, so that the
 * score is centred over the same space in both.
 */
const styles = StyleSheet.create({
  header: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    backgroundColor: colors.line,
  },
  name: { fontSize: 12, color: colors.grey },
  item: {
    paddingLeft: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  row: { height: 66, flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 14, color: colors.ink },
  scene: { width: '20%', paddingRight: 4 },
  result: { width: '18%' },
  rival: { width: '33%', paddingRight: 4 },
  end: { width: '29%', flexDirection: 'row', alignItems: 'center' },
  score: { flex: 1, textAlign: 'center' },
  arrow: { width: 36 },
  running: { fontSize: 12, color: colors.blue },
  badge: { width: '88%', maxWidth: 53, height: 16, alignItems: 'center', justifyContent: 'center' },
  badgeText: { fontSize: 10, color: colors.white },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingBottom: 12, paddingRight: 12 },
  noticeText: { flex: 1, fontSize: 12, color: colors.red },
});
