/*
 * Draws a large picture card with a title and a note, which can be pressed as a whole. If a reward
 * with a label is given, a small pill beside the title shows what can be earned. The label is a
 * template that is cut at its placeholder, so that the amount between the two parts can have a
 * style of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Figure } from '#/platform/numbers';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BackImg } from './BackImg';

/**
 * A reward without a label, or with an empty one, is not drawn, even if it has a value.
 */
interface Props {
  /** The static image behind it. */
  icon: string;
  title: string;
  subTitle: string;
  /** What a captain earns: the amount takes the place of "%s" in the label. */
  reward?: { reward_label?: string; reward_value?: Figure };
  onPress: () => void;
}

/** A large card that leads into the league's teams. */
export const EntryCard = ({ icon, title, subTitle, reward, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.card} onPress={onPress}>
    <BackImg icon={icon} />
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      {reward?.reward_label && <Reward {...reward} />}
    </View>
    <Text style={styles.note}>{subTitle}</Text>
  </TouchableOpacity>
);

/**
 * Takes the reward's fields as props, so it has the same type as the card's reward without the
 * undefined.
 */
function Reward({ reward_label = '', reward_value }: NonNullable<Props['reward']>) {
  // "赚%s金币" gives "赚" and "金币", and a value of 50 then reads "赚50金币". Without a placeholder the
  // whole label is the first part and the amount follows it. With two placeholders, whatever comes
  // after the second is dropped.
  const [before, after] = reward_label.split('%s');
  return (
    <View style={styles.reward}>
      <BackImg icon="icon/award_back" />
      <StaticIcon icon="icon/gold_coin" size={12} />
      <Text style={styles.rewardText}>
        {before}
        <Text style={styles.amount}>{reward_value}</Text>
        {after}
      </Text>
    </View>
  );
}

/**
 * Card and pill both clip their content, because the picture behind each fills the full rectangle
 * and would cover the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    height: 162,
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 12,
    marginBottom: 12,
    paddingHorizontal: 24,
    borderRadius: 8,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: 24, fontWeight: 'bold', color: colors.white },
  note: { fontSize: 14, color: colors.white },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
  },
  rewardText: { fontSize: 12, lineHeight: 20, color: '#A26B00' },
  amount: { fontSize: 16, fontWeight: 'bold' },
});
