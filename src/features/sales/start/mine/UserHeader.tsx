/*
 * Draws the head of the user's tab: image, name, id, level tag and position, and below them a
 * strip with the progress to the next level. Name, id and position come from the session, while
 * the image and the level come from the user prop, so the first three can show before that prop is
 * filled. Both components pass the level through shownLevel, which keeps the tag and the strip in
 * step. A press on the image is left to the parent; one on the texts or on the strip opens its
 * page from here.
 */
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { isYes } from '#/platform/numbers';
import { statusBarHeight } from '#/platform/screen';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Icon } from '#/ui/common/icons/Icon';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { MineSequence } from '#/ui/sales/levels/badges';
import { progressColor } from '#/ui/sales/levels/colors';
import { LevelTag } from '#/ui/sales/levels/LevelTag';
import { Progress } from '#/ui/sales/levels/Progress';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { promotionProgress, shownLevel, type UserInfo, type UserLevel } from '../../blocks/userLevel';

/** The user's way to the next level, which leads to the growth zone. */
function GrowthStrip({ level }: { level: UserLevel }) {
  // The strip has its own moves, since the press on it is handled here and not by the header.
  const { goPage, clickTrace } = usePageMoves();
  // A level still in draft gets an extra tag here; in the header above, the same flag adds a
  // suffix to the tag's text.
  const { name, title, isDraft } = shownLevel(level);
  const open = () => {
    clickTrace(salesClickIds.Mine.growth, { sale_id: sessionInfo.app.sales_id });
    goPage('ViewGrowthArea');
  };
  // The points read as reached over required: 120 of 200 gives "120/200", and missing numbers
  // count as 0, so an empty level shows "0/0". The bar's width comes from promotionProgress
  // instead, not from this text.
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={open}>
      <MineSequence level={name} style={styles.strip}>
        <View style={styles.stripRow}>
          <View style={styles.way}>
            <View style={styles.row}>
              <Text numberOfLines={1} style={styles.levelName}>
                {name + title}
              </Text>
              {isDraft && <Tag text="拟定" rectangle={false} style={styles.draft} />}
              <Text style={styles.points}>
                {`${level.cur_exp ?? 0}/${level.next_level_exp_require ?? 0}`}
              </Text>
            </View>
            <Progress
              percent={promotionProgress(level)}
              height={4}
              style={{ backgroundColor: progressColor(name) }}
              barStyle={styles.reached}
            />
          </View>
          <Text style={styles.growth}>成长专区</Text>
          <Icon name="crmIcon|arrow_right" size={12} color={colors.white} />
        </View>
      </MineSequence>
    </TouchableOpacity>
  );
}

/**
 * The user may be an empty object, as it is until the answer has come; the header must render with
 * all its fields missing.
 */
interface Props {
  user: UserInfo;
  onPressImage: () => void;
}

/** Who is signed in, in which position, and at which salary level. */
export function UserHeader({ user: { user_info, level_info = {}, level_open }, onPressImage }: Props) {
  const { goPage } = usePageMoves();
  // The defaults keep an undefined code or role from being printed as the word "undefined" in the
  // texts below.
  const { sales_name, sale_code = '', org_name, role_name = '' } = sessionInfo.app;
  const { name, title, isDraft } = shownLevel(level_info);
  // An empty code leaves out the id tag. With an organization "East" and a role "Sales" the line
  // reads "East-Sales"; without an organization the role stands alone, with no dash before it.
  // When the level isn't open, an empty view takes the place of the strip, so the head keeps room
  // there.
  return (
    <ImageBackground source={{ uri: imgUrl('icon/tarnwick_background') }} style={styles.header}>
      <View style={styles.user}>
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="更换头像" onPress={onPressImage}>
          <StaticIcon icon={user_info?.head_img} size={64} resizeMode="cover" style={styles.head} />
        </TouchableOpacity>
        <TouchableOpacity accessibilityRole="button" style={styles.texts} onPress={() => goPage('ChooseOrg')}>
          <Text numberOfLines={1} style={styles.name}>
            {sales_name}
          </Text>
          <View style={[styles.row, styles.tags]}>
            {!isEmpty(sale_code) && <Tag text={`ID：${sale_code}`} rectangle={false} style={styles.id} />}
            <LevelTag level={name} text={`${name}${title}${isDraft ? '·拟定' : ''}`} />
          </View>
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.role}>
              {isEmpty(org_name) ? role_name : `${org_name}-${role_name}`}
            </Text>
            <StaticIcon icon="icon/mine_triangle_arrow" size={10} />
          </View>
        </TouchableOpacity>
      </View>
      {isYes(level_open) ? <GrowthStrip level={level_info} /> : <View style={styles.noStrip} />}
      <StaticIcon icon="icon/arc_shape" resizeMode="stretch" style={styles.arc} />
    </ImageBackground>
  );
}

/**
 * The top padding leaves 44 below the status bar, where the parent lays its menu over the head.
 * "noStrip" has no height of its own but a ratio of 343 to 48, so it grows with the width: 48 high
 * at 343 wide. The arc is placed absolutely along the bottom edge and takes no room from the rows.
 * The head's radius of 32 is half of the image's 64.
 */
const styles = StyleSheet.create({
  header: {
    paddingTop: statusBarHeight + 44,
    paddingHorizontal: 16,
    paddingBottom: 12,
    backgroundColor: '#2E6BE0',
  },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 16 },
  head: { borderRadius: 32, backgroundColor: '#FFFFFF33' },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 20, fontWeight: 'bold', color: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tags: { flexWrap: 'wrap' },
  id: { backgroundColor: '#FFFFFF33' },
  role: { flexShrink: 1, fontSize: 12, color: '#FFFFFFCC' },
  strip: { borderRadius: 8, overflow: 'hidden' },
  noStrip: { aspectRatio: 343 / 48 },
  stripRow: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12 },
  way: { flex: 1, gap: 4, marginRight: 12 },
  levelName: { flexShrink: 1, fontSize: 12, fontWeight: 'bold', color: colors.white },
  draft: { backgroundColor: '#FFFFFF40' },
  points: { marginLeft: 'auto', fontSize: 10, color: colors.white },
  reached: { backgroundColor: colors.white },
  growth: { fontSize: 12, color: colors.white },
  arc: { position: 'absolute', left: 0, right: 0, bottom: 0, width: undefined, height: 8 },
});
