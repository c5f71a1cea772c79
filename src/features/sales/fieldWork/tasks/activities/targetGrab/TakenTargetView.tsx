import { StyleSheet, Text, View } from 'react-native';
import { PercentRing } from '#/ui/common/drawing/PercentRing';
import { FittingText } from '#/ui/common/primitives';
import { RunningLamp } from '#/ui/common/RunningLamp';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Timeout } from '#/ui/sales/Timeout';
import type { GrabActivity, TakenTarget } from '../records';
import { GrabButton } from './GrabButton';
import { HistoryCard } from './HistoryCard';
import { grabColors, REACHED, RECEIVED, RUNNING, statusOf, statusText } from './targets';

interface Props {
  activity: GrabActivity;
  /** What others have just won. */
  news: string[];
  onPressTarget: (target: TakenTarget) => void;
  onPressHistory: (target: TakenTarget) => void;
}

/** The target that the salesperson has taken today, and how far he is. */
export function TakenTargetView({ activity, news, onPressTarget, onPressHistory }: Props) {
  const { current = [], history = [], next_tip, take_end_time } = activity;
  const [target] = current;
  return (
    <View style={styles.view}>
      {target && (
        <>
          {news.length > 0 && (
            <RunningLamp
              data={news}
              height={24}
              fullWidth={false}
              headers={news.map(text => (
                <StaticIcon key={text} icon="icon/head_icon" size={16} style={styles.head} />
              ))}
              style={styles.news}
              textStyle={styles.newsText}
            />
          )}
          <StaticIcon icon="icon/action_theme" style={styles.theme} />
          <PercentCircle target={target} />
          <StaticIcon icon="icon/chest_gold" size={80} />
          <MainButton target={target} endTime={take_end_time} onPress={() => onPressTarget(target)} />
        </>
      )}
      {next_tip ? <Text style={styles.tip}>{next_tip}</Text> : null}
      {current.length > 0 && <Text style={styles.title}>达成目标获得</Text>}
      {current.map(reward => {
        const isReached = statusOf(reward) === REACHED;
        return (
          <View key={reward.target_id} style={styles.reward}>
            <StaticIcon icon={reward.worth_thumb_img} size={58} style={styles.picture} />
            <Text style={styles.rewardName}>{reward.worth_name}</Text>
            <GrabButton
              isBright={isReached}
              text={statusText(reward.status)}
              onPress={isReached ? () => onPressTarget(reward) : undefined}
            />
          </View>
        );
      })}
      {history.length > 0 && <Text style={styles.title}>我的历史任务</Text>}
      {history.map(earlier => (
        <HistoryCard key={earlier.target_id} item={earlier} onPress={onPressHistory} />
      ))}
    </View>
  );
}

function PercentCircle({ target }: { target: TakenTarget }) {
  const { current_value = 0, target_value = 0, complete_percent, target_name } = target;
  return (
    <PercentRing
      size={180}
      strokeWidth={18}
      percent={Number(current_value) / Number(target_value)}
      defaultColor={grabColors.paleGold}
      strokeColor={grabColors.gold}
    >
      <View style={styles.figures}>
        <FittingText style={styles.percent}>
          {complete_percent}
          <Text style={styles.sign}>%</Text>
        </FittingText>
        <Text numberOfLines={1} style={styles.figure}>
          {target_name} GMV
        </Text>
        <FittingText style={styles.figure}>
          ¥{current_value}/¥{target_value}
        </FittingText>
      </View>
    </PercentRing>
  );
}

interface ButtonProps {
  target: TakenTarget;
  endTime?: number;
  onPress: () => void;
}

function MainButton({ target, endTime, onPress }: ButtonProps) {
  const isDone = [REACHED, RECEIVED].includes(statusOf(target));
  return (
    <GrabButton
      isBright={isDone}
      text={statusText(target.status)}
      style={styles.button}
      onPress={isDone ? onPress : undefined}
    >
      {statusOf(target) === RUNNING && (
        <Timeout title="距离任务结束" endTime={endTime} color={grabColors.brown} />
      )}
    </GrabButton>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', paddingHorizontal: 12, paddingBottom: 24 },
  news: { alignItems: 'center', backgroundColor: 'transparent' },
  newsText: { fontSize: 12, color: colors.white },
  head: { marginRight: 6, borderRadius: 8 },
  theme: { width: 240, height: 60, marginVertical: 8 },
  figures: { width: 128, gap: 2 },
  percent: { fontSize: 40, fontWeight: 'bold', textAlign: 'center', color: colors.white },
  sign: { fontSize: 16 },
  figure: { width: 100, alignSelf: 'center', fontSize: 12, textAlign: 'center', color: colors.white },
  button: { width: '100%', height: 44, marginTop: 12 },
  tip: { marginTop: 12, fontSize: 12, color: colors.white },
  title: { alignSelf: 'flex-start', marginTop: 20, fontSize: 16, fontWeight: 'bold', color: colors.white },
  reward: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  picture: { borderRadius: 29 },
  rewardName: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
