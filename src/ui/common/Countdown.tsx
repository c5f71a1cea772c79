/*
 * Shows the time left until a moment, drawn again by an interval that puts the current time into
 * state. `countAt` turns that time and the props into a phase and the parts to show, both for
 * drawing and for `onTiming`. An effect watches the phase and tells of the start and the end. The
 * newest props lie in a ref, so the interval can run on without calling an outdated callback.
 */
import { Fragment, useEffect, useRef, useState } from 'react';
import type { StyleProp } from 'react-native';
import { parseTimeData } from '#/platform/timeLeft';
import { padZero } from '#/ui/base/utils';
import { CStyleSheet, Text, View } from './primitives';
import type { StyleOverrides } from './theme/mergeStyles';
import { useStyles } from './theme/Provider';
import type { ThemeStyle, ViewStyle } from './theme/resolve';

/** Days, hours, minutes, seconds and milliseconds. Without a days box the hours count the days too. */
interface TimeLeft {
  d: number;
  h: number;
  m: number;
  s: number;
  ms: number;
}

interface Period {
  /** The end: in seconds if it has ten digits, otherwise in milliseconds. */
  time?: number | string;
  /** Before this moment, in the unit of `time`, nothing counts. */
  startCountTime?: number | string;
  showDays?: boolean;
}

export interface CountdownProps extends Period {
  /** Between two ticks, in ms. */
  interval?: number;
  /** The text between the parts, or the text after each part. */
  seperate?: string | Partial<Record<keyof TimeLeft, string>>;
  showMillisecond?: boolean;
  /** Stays with zeros where it would otherwise vanish. */
  showOnEnd?: boolean;
  onStart?: () => void;
  onTiming?: (left: TimeLeft) => void;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof stylesDefault>;
}

const nothing: TimeLeft = { d: 0, h: 0, m: 0, s: 0, ms: 0 };

function countAt(now: number, { time, startCountTime, showDays }: Period) {
  // The length of `time` alone sets the unit, for `startCountTime` too: 1714550400 has ten digits
  // and is multiplied by 1000.
  const unit = String(time).length === 10 ? 1000 : 1;
  const end = Number(time) * unit;
  // An end that is absent, empty, 0 or no number waits for good and never counts as ended.
  if (!end || now < Number(startCountTime ?? 0) * unit) return { phase: 'waiting', left: nothing };
  if (end <= now) return { phase: 'ended', left: nothing };
  const { days, hours, minutes, seconds } = parseTimeData(end - now);
  // With 1 day and 2 hours left, `h` is 26 without a days box and 2 with one. `d` is 1 both times,
  // so `onTiming` must not add the two up blindly.
  const h = showDays ? hours : hours + 24 * days;
  return { phase: 'running', left: { d: days, h, m: minutes, s: seconds, ms: (end - now) % 1000 } };
}

/** The time left until a moment, in boxes. */
export function Countdown(props: CountdownProps) {
  const { time, interval = 1000, seperate = ':', showDays, showMillisecond } = props;
  const styles = useStyles(stylesDefault, props.styles);
  // New props are measured against the last tick until the next one comes.
  const [now, setNow] = useState(Date.now);
  const { phase, left } = countAt(now, props);

  const latest = useRef(props);
  latest.current = props;
  // Only another `interval` restarts the timer. It also runs while nothing is drawn and after the
  // end, since it must notice when waiting is over; `onTiming` then gets zeros.
  useEffect(() => {
    const timer = setInterval(() => {
      const tick = Date.now();
      setNow(tick);
      latest.current.onTiming?.(countAt(tick, latest.current).left);
    }, interval);
    return () => clearInterval(timer);
  }, [interval]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another end is told of anew
  useEffect(() => {
    // Runs after the first drawing as well: an end already past calls `onEnd` at once, without
    // `onStart`.
    if (phase === 'running') latest.current.onStart?.();
    if (phase === 'ended') latest.current.onEnd?.();
  }, [phase, time]);

  // Milliseconds don't count here, so with 500 ms left it already vanishes although the phase is
  // still running. Days matter only with their own box: exactly 48 hours give h, m and s of 0, and
  // `d` of 2 keeps it drawn.
  const isZero = !left.h && !left.m && !left.s && !(showDays && left.d);
  if (isZero && !props.showOnEnd) return null;

  const plain = { box: styles.millisecondWrap, text: styles.milliseconTextStyle };
  const looks = {
    d: { box: [styles.commonWrap, plain.box], text: plain.text },
    h: { box: [styles.commonWrap, styles.hoursWrap], text: styles.hoursTextStyle },
    m: { box: [styles.commonWrap, styles.minutesWrap], text: styles.minutesTextStyle },
    s: { box: [styles.commonWrap, styles.secondsWrap], text: styles.secondsTextStyle },
    ms: plain,
  };
  const hidden = { d: !showDays || !left.d, h: false, m: false, s: false, ms: !showMillisecond };
  const units = (['d', 'h', 'm', 's', 'ms'] as const).filter(unit => !hidden[unit]);
  // One text for all stands only between boxes, as in 26:03:04. An object gives each box its own
  // text, the last one too, as in 1天02时03分04秒.
  const textAfter = (unit: keyof TimeLeft) =>
    typeof seperate === 'object' ? seperate[unit] : unit !== units.at(-1) && seperate;

  return (
    <View style={[styles.style, props.style]}>
      {units.map(unit => (
        <Fragment key={unit}>
          <View style={looks[unit].box}>
            <Text style={[styles.textStyle, looks[unit].text]}>
              {unit === 'd' || unit === 'ms' ? left[unit] : padZero(left[unit])}
            </Text>
          </View>
          {textAfter(unit) ? (
            <View style={styles.seperatorWrap}>
              <Text style={[styles.textStyle, styles.seperatorText]}>{textAfter(unit)}</Text>
            </View>
          ) : null}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Typed as `ThemeStyle` so that these entries, which exist to be overridden, aren't typed as an
 * empty object.
 */
const unstyled: ThemeStyle = {};

const stylesDefault = CStyleSheet.create({
  style: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  textStyle: { fontSize: '$font_size_hint', color: '$warning_color', textAlign: 'center' },
  commonWrap: {
    minWidth: 18,
    paddingHorizontal: 2,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$container_bg_color',
    borderRadius: '$borderRadius_s',
  },
  hoursWrap: unstyled,
  hoursTextStyle: unstyled,
  minutesWrap: unstyled,
  minutesTextStyle: unstyled,
  secondsWrap: unstyled,
  secondsTextStyle: unstyled,
  millisecondWrap: unstyled,
  milliseconTextStyle: unstyled,
  seperatorWrap: { alignItems: 'center', justifyContent: 'center' },
  seperatorText: { fontSize: '$font_size_hint', color: '$text_color_revert', paddingHorizontal: 2 },
});
