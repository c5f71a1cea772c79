/*
 * Draws a coloured banner with a title chosen by the task's status and a line of text under it. A
 * running task that has an end time also gets a countdown after its title. The title and the
 * countdown share one text style, so they read as a single line.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Countdown } from '#/ui/common/Countdown';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';

/**
 * The one status that can have a countdown.
 */
const RUNNING = 2;

/**
 * Looked up with `Number(status)`, so 40 and '40' find the same banner. The `undefined` in the
 * type makes callers deal with a status that isn't listed.
 */
const banners: Record<number, { color: string; title: string } | undefined> = {
  [RUNNING]: { color: '$supplementary_colorThree', title: '任务倒计时' },
  3: { color: '$primary_color', title: '任务已完成' },
  40: { color: '$supplementary_colorTwo', title: '任务已超时' },
  50: { color: '$supplementary_colorTwo', title: '任务已取消' },
};

interface TaskStatusProps {
  status?: number | string;
  to_do_desc?: string;
  /** In seconds. */
  end_at?: number | string;
  style?: StyleProp<ViewStyle>;
}

/** The banner that tells how a task stands, and how long it still runs. */
export function TaskStatus({ status, to_do_desc, end_at, style }: TaskStatusProps) {
  // An unlisted or missing status falls back to the primary colour and an empty title, so just
  // `to_do_desc` is left to read.
  const { color, title } = banners[Number(status)] ?? { color: '$primary_color', title: '' };
  // Decides on both the colon and the countdown. Status '2' with an empty `end_at` shows the title
  // alone.
  const counts = Number(status) === RUNNING && !isEmpty(end_at);
  return (
    <View style={[styles.banner, { backgroundColor: color }, style]}>
      <View style={styles.line}>
        <Text style={styles.title}>{title + (counts ? '：' : '')}</Text>
        {counts && (
          <Countdown
            time={Number(end_at) * 1000}
            showDays
            seperate={{ d: '天', h: '时', m: '分', s: '秒' }}
            styles={countdownStyles}
          />
        )}
      </View>
      <Text style={styles.toDo}>{to_do_desc}</Text>
    </View>
  );
}

const title = { fontSize: '$font_size_xl', fontWeight: 'bold', color: '$text_color_revert' } as const;

/**
 * No minimum width, padding or background, so that the digits and their units stand as plain text
 * beside the title.
 */
const countdownStyles = CStyleSheet.create({
  style: { height: 24 },
  commonWrap: { height: 24, minWidth: 0, paddingHorizontal: 0, backgroundColor: 'transparent' },
  textStyle: title,
  seperatorText: { ...title, paddingHorizontal: 0 },
});

const styles = CStyleSheet.create({
  banner: { height: 106, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center' },
  title,
  toDo: { marginTop: 16, textAlign: 'center', fontSize: '$font_size_hint', color: '$text_color_revert' },
});
