import { type ReactNode, type Ref, useEffect, useImperativeHandle, useReducer, useRef } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { parseTimeData, type TimeData } from '#/platform/timeLeft';
import type { ThemeNew } from './theme';
import { useStyleNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';
import { padZero } from './utils';

const SECOND = 1000;

/** The marks of a format, and how many of the next smaller field each field holds. */
const fields = [
  { mark: 'DD', name: 'days', holds: 24 },
  { mark: 'HH', name: 'hours', holds: 60 },
  { mark: 'mm', name: 'minutes', holds: 60 },
  { mark: 'ss', name: 'seconds', holds: 0 },
] as const;

/** Fills in a format such as "HH:mm:ss", each number between two "$". What has no mark goes to the next field. */
export function parseFormat(format: string, time: TimeData) {
  let text = format;
  let carried = 0;
  for (const { mark, name, holds } of fields) {
    const value = time[name] + carried;
    const shown = format.includes(mark);
    if (shown) text = text.replace(mark, () => `$${padZero(value)}$`);
    carried = shown ? 0 : value * holds;
  }
  return text;
}

const known = (time?: number) => (Number.isFinite(time) ? time : undefined);

const createStyles = (theme: ThemeNew) => {
  const text = (color: string) => ({
    color,
    fontSize: theme.font_size_xl,
    lineHeight: theme.font_size_xl_line_height,
  });
  return {
    wrapper: { flexDirection: 'row', justifyContent: 'center', alignSelf: 'flex-start' } satisfies ViewStyle,
    defaultText: text(theme.text_color),
    warningText: text(theme.error_color),
  };
};

export interface CountdownHandle {
  /** Goes on after a pause. */
  start(): void;
  pause(): void;
  stop(): void;
  /** Begins anew, unless it is running. */
  resume(): void;
}

export interface CountdownProps {
  /** In milliseconds, like `warningTime`. The count begins when there is one. */
  initialTime?: number;
  /** With so much left or less, the numbers take the warning colour. */
  warningTime?: number;
  format?: string;
  autoStart?: boolean;
  onChange?: (time: TimeData) => void;
  onStop?: () => void;
  /** Draws the time instead of the text. */
  children?: (time: TimeData, warning?: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  ref?: Ref<CountdownHandle>;
}

interface Count {
  running: boolean;
  /** Nothing until there is a time to count. */
  left?: number;
}

/** Counts a span of time down to zero, second by second. */
export function Countdown({ initialTime, warningTime, format = 'HH:mm:ss', ...props }: CountdownProps) {
  const { autoStart = true, onChange, onStop, children } = props;
  const styles = useStyleNew(createStyles, props.styles);
  const [{ running, left }, change] = useReducer(
    (count: Count, next: (count: Count) => Count) => next(count),
    { running: autoStart, left: known(initialTime) },
  );
  if (left === undefined && known(initialTime) !== undefined)
    change(count => ({ ...count, left: initialTime }));

  useImperativeHandle(props.ref, () => ({
    start: () => change(count => ({ ...count, running: count.running || count.left !== 0 })),
    pause: () => change(count => ({ ...count, running: false })),
    stop: () => change(() => ({ running: false, left: 0 })),
    resume: () => change(count => (count.running ? count : { running: true, left: initialTime })),
  }));

  const latest = useRef({ initialTime, onChange, onStop });
  latest.current = { initialTime, onChange, onStop };
  useEffect(() => {
    if (left === undefined) return;
    const owner = latest.current;
    if (running && left !== owner.initialTime) owner.onChange?.(parseTimeData(left));
    if (left === 0) owner.onStop?.();
    else if (running) {
      const tick = () => change(count => ({ ...count, left: Math.max(left - SECOND, 0) }));
      const timer = setTimeout(tick, SECOND);
      return () => clearTimeout(timer);
    }
  }, [running, left]);

  const time = parseTimeData(left ?? 0);
  const warned = warningTime !== undefined && left !== undefined && left <= warningTime;
  if (typeof children === 'function') {
    return (
      <View style={[styles.wrapper, props.style]}>{children(time, warningTime ? warned : undefined)}</View>
    );
  }
  return (
    <View style={[styles.wrapper, props.style]}>
      {parseFormat(format, time)
        .split('$')
        .map((segment, place) => {
          const number = !Number.isNaN(Number(segment));
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a segment is known by its place alone.
            <Text key={place} style={warned && number ? styles.warningText : styles.defaultText}>
              {segment}
            </Text>
          );
        })}
    </View>
  );
}
