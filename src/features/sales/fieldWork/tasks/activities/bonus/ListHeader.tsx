/*
 * Draws the top of a campaign's merchant list: an optional picture, a card with two figures and
 * the places left, and the tabs below it. It keeps no state and loads nothing; the figures come in
 * as props, and presses and tab changes go back out through the callbacks.
 */
import { Platform, StyleSheet, Text, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Tab } from '#/ui/sales/Tab';
import { NewRest } from './NewRest';

/**
 * The order is part of the contract with onTabChange, which gets the index too: 0 for all, 1 for
 * reached, 2 for running.
 */
const tabs = [{ label: '全部' }, { label: '已达成' }, { label: '进行中' }];

interface Props {
  /** The name of the picture behind the header. */
  backIcon?: string;
  title?: string;
  /** What has been earned. */
  count?: Id;
  completeNum?: Id;
  /** The places left, and the sentence around their number. */
  rest?: Id;
  desc?: string;
  /**
   * Only the tile of what has been earned reacts to it; the tile of completed tasks cannot be
   * pressed.
   */
  onPress?: () => void;
  onTabChange?: (tab: (typeof tabs)[number], index: number) => void;
}

/** Stands above the merchants of a bonus campaign: what has been earned, and which merchants show. */
export function ListHeader(props: Props) {
  // The defaults replace undefined only. The number of places left shows just when there is a
  // sentence for it, as NewRest otherwise says that there is no limit.
  const { backIcon, title = '累计收益', count = '0.00', completeNum = '0', rest = 0, desc } = props;
  return (
    <View>
      {backIcon ? <StaticIcon icon={backIcon} resizeMode="stretch" style={styles.back} /> : null}
      <View style={styles.card}>
        <View style={styles.halves}>
          <FigureTile
            nameFirst
            name={`${title}(元)`}
            value={count}
            beside={<StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />}
            style={styles.half}
            valueStyle={[styles.figure, styles.red]}
            onPress={props.onPress}
          />
          <View style={styles.line} />
          <FigureTile
            nameFirst
            name="任务完成数"
            value={completeNum}
            style={styles.half}
            valueStyle={styles.figure}
          />
        </View>
        <NewRest value={rest} desc={desc} />
        <Text style={styles.label}>达标的商户越多能获取的奖金越多哦</Text>
      </View>
      <Tab items={tabs} onChange={props.onTabChange} />
    </View>
  );
}

/**
 * The picture lies behind the card and takes no room in the layout, so the card keeps its top
 * margin even without one. On iOS the card ends level with the picture, as 264 + 224 = 488;
 * elsewhere it ends 14 higher. A change to one of these heights shifts that fit.
 */
const styles = StyleSheet.create({
  back: { position: 'absolute', top: 0, width: '100%', height: 488 },
  card: {
    width: deviceWidth - 24,
    height: 224,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginTop: Platform.OS === 'ios' ? 264 : 250,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  halves: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, gap: 8 },
  line: { width: StyleSheet.hairlineWidth, height: 40, backgroundColor: '#E5E5E5' },
  label: { fontSize: 12, color: colors.grey },
  figure: { fontSize: 28 },
  red: { color: colors.red },
});
