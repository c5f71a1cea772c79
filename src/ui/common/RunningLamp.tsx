import type { Labelled } from './labelOf';
import { HorizontalRunningLamp, type HorizontalRunningLampProps } from './lamps/HorizontalRunningLamp';
import { VerticalRunningLamp, type VerticalRunningLampProps } from './lamps/VerticalRunningLamp';
import { CStyleSheet } from './primitives';

type RunningLampProps<Item extends Labelled> =
  | ({ horizontal?: false } & VerticalRunningLampProps<Item>)
  | ({ horizontal: true } & HorizontalRunningLampProps<Item>);

/** Short notices in a strip of one line that never stands still for long. */
export function RunningLamp<Item extends Labelled>(props: RunningLampProps<Item>) {
  const style = [styles.strip, props.style];
  // Other notices begin anew: where the old ones were, the new ones may have nothing to show.
  const notices = JSON.stringify(props.data);
  return props.horizontal ? (
    <HorizontalRunningLamp key={notices} {...props} style={style} />
  ) : (
    <VerticalRunningLamp key={notices} {...props} style={style} />
  );
}

const styles = CStyleSheet.create({ strip: { backgroundColor: '$container_bg_color' } });
