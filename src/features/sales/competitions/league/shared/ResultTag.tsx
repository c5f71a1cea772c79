/*
 * Draws a small coloured pill, and chooses its look from the result of a contest. The looks for
 * won and lost are exported along with the pill, so others can show them without a result number.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/**
 * Only the label is required. Without colours the pill is white on green, and without an icon the
 * text stands alone.
 */
export interface TagLook {
  label: string;
  icon?: string;
  bgColor?: string;
  textColor?: string;
}

/** A pill that tells how a contest stands. */
export const Tag = ({ label, icon, bgColor = colors.green, textColor = colors.white }: TagLook) => (
  <View style={[styles.pill, { backgroundColor: bgColor }]}>
    {icon && <StaticIcon icon={icon} size={12} />}
    <Text style={[styles.text, { color: textColor }]}>{label}</Text>
  </View>
);

export const won = { label: '胜利', icon: 'icon/watch_victory', bgColor: '#FFD900', textColor: '#A26B00' };
export const lost = { label: '失败', icon: 'icon/watch_fail', bgColor: '#C6DAEA', textColor: '#4E759E' };

/**
 * The running look sets just a label and so relies on the pill's default colours.
 */
const results: Record<string, TagLook | undefined> = { 0: { label: '进行中' }, 1: won, 2: lost };

/** How a contest ended for the user: 0 it runs, 1 won, 2 lost. */
export function ResultTag({ result = 0 }: { result?: number | string }) {
  // A missing result counts as 0. Number and text find the same entry, and an unknown result such
  // as 3 finds none, so nothing is drawn.
  const look = results[result];
  return look && <Tag {...look} />;
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 52,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 6,
    borderRadius: 8,
  },
  text: { fontSize: 10, lineHeight: 16 },
});
