/*
 * Puts a notice icon before a vertical running lamp, in one row. The row takes `style`; the other
 * props go to the lamp as they are.
 */
import type { StyleProp } from 'react-native';
import { CommonIcon } from '../icons/CommonIcon';
import type { Labelled } from '../labelOf';
import { VerticalRunningLamp, type VerticalRunningLampProps } from '../lamps/VerticalRunningLamp';
import { CStyleSheet, View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

/**
 * Picked from the lamp's own props and passed on by a spread, so a further name added here reaches
 * the lamp without another change.
 */
interface NoticeLineProps<Notice extends Labelled>
  extends Pick<
    VerticalRunningLampProps<Notice>,
    'data' | 'height' | 'textStyle' | 'renderEnd' | 'scrollEnableWhenSingleData'
  > {
  style?: StyleProp<ViewStyle>;
}

/** What a card warns of: one notice rolls by after the other. */
export function NoticeLine<Notice extends Labelled>({ style, ...lamp }: NoticeLineProps<Notice>) {
  return (
    <View style={[styles.row, style]}>
      <CommonIcon name="ic_notice" size={12} color="$warning_color" />
      <VerticalRunningLamp {...lamp} style={styles.lamp} />
    </View>
  );
}

/**
 * The lamp fills what the icon leaves of the row.
 */
const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  lamp: { flex: 1, marginLeft: 4 },
});
