/*
 * Runs the titles of the notices through a lamp, with a button beside it that leads to all of
 * them. It keeps no state and leaves both presses to its owner. The lamp knows only texts and
 * hands back an index, by which the pressed notice is found again.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { RunningLamp } from '#/ui/common/RunningLamp';
import { colors } from '#/ui/common/theme/colors';
import type { Notice } from '../records';

interface Props {
  /**
   * The titles must keep the order and length of this list. A notice without a header therefore
   * runs as an empty text: left out, it would shift the index of those after it.
   */
  notices: readonly Notice[];
  open: (notice: Notice) => void;
  openAll: () => void;
}

/** The titles of the latest notices, one after the other. */
export const NoticeStrip = ({ notices, open, openAll }: Props) => (
  <View style={styles.card}>
    <CommonIcon name="ic_notice" size={16} color={colors.red} />
    <View style={styles.lamp}>
      <RunningLamp
        data={notices.map(({ notice_header }) => notice_header ?? '')}
        height={38}
        scrollEnableWhenSingleData={false}
        textStyle={styles.title}
        onClick={(_, index) => open(notices[index])}
      />
    </View>
    <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.more} onPress={openAll}>
      <Text style={styles.grey}>更多</Text>
      <CommonIcon name="ic_arrow_right" size={12} color={colors.grey} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  lamp: { flex: 1, overflow: 'hidden' },
  title: { fontSize: 14, color: colors.ink },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  grey: { fontSize: 12, color: colors.grey },
});
