import { useEffect } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isYes } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Timeout } from '#/ui/sales/Timeout';
import type { GrabActivity, GrabTarget } from '../records';
import { GrabButton } from './GrabButton';
import { CLOSED, grabColors, NOT_OPEN, OPEN, OVER, remainingPart } from './targets';

interface Props {
  activity: GrabActivity;
  onGrab: (target: GrabTarget) => void;
  openHistory: () => void;
  /** It is time for the targets to open. */
  onStart: () => void;
}

/** The targets of the day, of which the salesperson takes one. */
export function TargetOffers({ activity, onGrab, openHistory, onStart }: Props) {
  const { target_types = [], history = [], has_to_receive } = activity;
  useStart(activity, onStart);
  return (
    <View>
      <StaticIcon icon="icon/glab_task_head" resizeMode="cover" style={styles.banner} />
      <View style={styles.box}>
        <View style={styles.row}>
          <Text style={styles.title}>今日任务</Text>
          <GrabStart activity={activity} />
        </View>
        {target_types.map((target, index) => (
          <TouchableOpacity
            key={target.target_ident}
            accessibilityRole="button"
            activeOpacity={0.8}
            disabled={Number(target.status) !== OPEN}
            style={[styles.row, styles.target, index > 0 && styles.divided]}
            onPress={() => onGrab(target)}
          >
            <StaticIcon icon="icon/icon_grab_task" size={24} style={styles.round} />
            <View style={styles.texts}>
              <Text style={styles.name}>{target.target_name}</Text>
              <Text style={styles.note}>{target.target_desc}</Text>
              <Text style={styles.reward}>{target.worth_desc}</Text>
            </View>
            <TargetStatus target={target} />
          </TouchableOpacity>
        ))}
      </View>
      {history.length > 0 && (
        <TouchableOpacity accessibilityRole="button" style={[styles.box, styles.row]} onPress={openHistory}>
          <Text style={styles.title}>我的历史任务</Text>
          <View style={styles.end}>
            {isYes(has_to_receive) && <Text style={styles.bubble}>待领奖</Text>}
            <StaticIcon icon="icon/iOS-arrow/arrow_right_999_middle" size={12} />
          </View>
        </TouchableOpacity>
      )}
    </View>
  );
}

const MINUTE = 60_000;

/** Asks each second from the moment on when the targets open: the phone's clock may be ahead of the service's. */
function useStart({ take_start_time = 0, target_types = [] }: GrabActivity, onStart: () => void) {
  const isAhead = target_types.some(({ status }) => Number(status) === NOT_OPEN);
  useEffect(() => {
    if (!isAhead) return;
    const timer = setInterval(() => {
      const since = Date.now() - take_start_time * 1000;
      if (since >= 0 && since < MINUTE) onStart();
    }, 1000);
    return () => clearInterval(timer);
  }, [isAhead, take_start_time, onStart]);
}

function GrabStart({
  activity: { page_status, take_start_time = 0, take_start_hour },
}: {
  activity: GrabActivity;
}) {
  if (Number(page_status) === OVER) return <Text style={styles.note}>活动结束</Text>;
  if (Date.now() >= take_start_time * 1000) return <Text style={styles.reward}>火爆开抢</Text>;
  return (
    <View style={styles.end}>
      <Text style={styles.bubble}>{take_start_hour}点抢</Text>
      <Timeout title="" endTime={take_start_time} />
    </View>
  );
}

function TargetStatus({ target: { status, remain, volume } }: { target: GrabTarget }) {
  if (Number(status) === NOT_OPEN) return <Text style={styles.note}>未开始</Text>;
  if (Number(status) === CLOSED) return <Text style={styles.note}>已结束</Text>;
  if (Number(status) !== OPEN) return <GrabButton text="已抢完" style={styles.button} />;
  const width = `${remainingPart(Number(remain), Number(volume)) * 100}%` as const;
  return (
    <GrabButton isBright style={styles.button}>
      <View style={styles.grab}>
        <Text style={styles.grabText}>马上抢</Text>
        <View style={styles.remain}>
          <View style={styles.track}>
            <View style={[styles.filled, { width }]} />
          </View>
          <Text style={styles.remainText}>剩{remain}</Text>
        </View>
      </View>
    </GrabButton>
  );
}

const styles = StyleSheet.create({
  banner: { width: deviceWidth, height: deviceWidth * 0.4 },
  box: { marginTop: 12, marginHorizontal: 12, padding: 12, borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  target: { gap: 8, paddingVertical: 12 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  round: { borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
  reward: { fontSize: 12, color: grabColors.page },
  end: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  bubble: {
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.red,
  },
  button: { width: 88, height: 36 },
  grab: { alignItems: 'center' },
  grabText: { fontSize: 12, fontWeight: 'bold', color: grabColors.brown },
  remain: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  track: {
    width: 25,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(122, 59, 12, 0.15)',
  },
  filled: { height: 4, borderRadius: 2, backgroundColor: grabColors.brown },
  remainText: { fontSize: 10, color: grabColors.brown },
});
