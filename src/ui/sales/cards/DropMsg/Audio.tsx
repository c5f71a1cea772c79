import type { StyleProp } from 'react-native';
import { clamp } from '#/platform/numbers';
import { padZero } from '#/ui/base/utils';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { ActivityIndicator, CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';

export interface AudioProps {
  /** Both in seconds. */
  currentTime?: number;
  playableDuration?: number | string;
  paused?: boolean;
  loading?: boolean;
  onPressControl?: () => void;
  style?: StyleProp<ViewStyle>;
}

function clock(seconds: number) {
  const hours = Math.floor(seconds / 3600);
  const parts = [Math.floor((seconds % 3600) / 60), Math.floor(seconds % 60)];
  return (hours > 0 ? [hours, ...parts] : parts).map(padZero).join(':');
}

/** The bar of a player. The sound itself is its owner's to play. */
export function Audio({ currentTime = 0, paused = true, loading, onPressControl, ...props }: AudioProps) {
  const duration = Number(props.playableDuration) || 0;
  const played = `${clamp(currentTime / (duration || 1) || 0, 0, 1) * 100}%` as const;
  return (
    <View style={[styles.row, props.style]}>
      <View style={styles.left}>
        <View style={styles.bar}>
          <View style={[styles.played, { width: played }]} />
          <View style={[styles.dot, { left: played }]} />
        </View>
        <View style={styles.times}>
          <Text style={styles.time}>{clock(currentTime)}</Text>
          <Text style={styles.time}>{clock(duration)}</Text>
        </View>
      </View>
      <TouchableOpacity style={styles.control} onPress={onPressControl}>
        {loading && !paused ? (
          <ActivityIndicator size="small" color="$text_color_revert" />
        ) : (
          <CommonIcon name={paused ? 'ic_play' : 'ic_pause'} size={18} color="$text_color_revert" />
        )}
      </TouchableOpacity>
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { flex: 1, marginRight: 16 },
  bar: { height: 2, backgroundColor: '$crm_content_bg_color' },
  played: { height: 2, backgroundColor: '$primary_color' },
  dot: {
    position: 'absolute',
    top: -2,
    width: 6,
    height: 6,
    marginLeft: -3,
    borderRadius: 3,
    backgroundColor: '$primary_color',
  },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  time: { fontSize: 12, color: '$text_color_sub' },
  control: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primary_color',
  },
});
