import { same } from '#/platform/functions';
import { CommonIcon } from '../../icons/CommonIcon';
import { DEVICE_WIDTH } from '../../layout/measures';
import { CStyleSheet, Text, View } from '../../primitives';
import { SeekBar, type SeekBarReport } from '../../sliders/SeekBar';
import { type StepReport, StepSeekBar } from '../../sliders/StepSeekBar';
import type { DragChoice, FilterCategory, FilterMenuItem, StepChoice } from '../model/types';
import { useScrollHold } from '../panels/panel';

export interface CategoryProps<Choice> {
  data: FilterCategory;
  activeSelect?: Choice;
  onChange: (choice: Choice) => void;
}

/** More steps than that would crowd the line with their marks. */
const MARKED_STEPS = 7;

/** Two of several steps, and all between them. */
export function StepCategory({ data, activeSelect = {}, onChange }: CategoryProps<StepChoice>) {
  const hold = useScrollHold();
  const { menu = [] } = data;
  if (menu.length === 0) return null;
  const placeOf = (item?: FilterMenuItem) => menu.findIndex(step => same(step.key, item?.key));
  const start = Math.max(placeOf(activeSelect.startItem), 0);
  const chosenEnd = placeOf(activeSelect.endItem);
  const end = chosenEnd < 0 ? menu.length - 1 : chosenEnd;

  const change = ({ item, position }: StepReport<FilterMenuItem>) => {
    hold(false);
    const { startItem = menu[start], endItem = menu[end] } = activeSelect;
    onChange(position === 'left' ? { startItem: item, endItem } : { startItem, endItem: item });
  };
  const mark = ({ item }: StepReport<FilterMenuItem>) => <ThumbMark text={item.label} />;
  return (
    <StepSeekBar
      steps={menu}
      startPosition={start}
      endPosition={end}
      displayStepSign={menu.length <= MARKED_STEPS}
      renderStartMark={mark}
      renderEndMark={mark}
      onTouchStart={() => hold(true)}
      onChange={change}
      measureWidth={measureWidth}
      style={styles.slider}
    />
  );
}

/** A range of numbers. One more step at an end stands for whatever lies beyond it. */
export function DragCategory({ data, activeSelect, onChange }: CategoryProps<DragChoice>) {
  const hold = useScrollHold();
  const { min = 0, max = 100, stepLength = 1, toFixed = 0, unit = '' } = data;
  const lowest = data.releaseMin ? min - stepLength : min;
  const highest = data.releaseMax ? max + stepLength : max;

  const snap = (value: number) => {
    if (value < min) return lowest;
    if (value > max) return highest;
    const steps = Number(((value - min) / stepLength).toFixed(toFixed));
    // Steps such as 0.1 don't add up exactly.
    return Number((min + steps * stepLength).toPrecision(12));
  };
  const textOf = (value: number) => {
    const snapped = snap(value);
    if (snapped < min) return data.minLabel || `<${min}${unit}`;
    if (snapped > max) return data.maxLabel || `>${max}${unit}`;
    return `${snapped}${unit}`;
  };
  const change = (report: SeekBarReport) => {
    hold(false);
    const [start, end] = [snap(report.start), snap(report.end)];
    onChange({
      start: Math.max(start, min),
      end: Math.min(end, max),
      releaseMin: start < min,
      releaseMax: end > max,
      unit: data.unit,
    });
  };
  const mark = (value: number) => <ThumbMark text={textOf(value)} />;
  return (
    <SeekBar
      min={lowest}
      max={highest}
      startMax={data.startMax ?? highest}
      endMin={data.endMin ?? lowest}
      start={activeSelect?.releaseMin ? lowest : (activeSelect?.start ?? lowest)}
      end={activeSelect?.releaseMax ? highest : (activeSelect?.end ?? highest)}
      toFixed={toFixed}
      renderStartMark={mark}
      renderEndMark={mark}
      onTouchStart={() => hold(true)}
      onTouchEnd={change}
      measureWidth={measureWidth}
      style={styles.slider}
    />
  );
}

function ThumbMark({ text }: { text: string }) {
  return (
    <View style={styles.mark}>
      <CommonIcon name="ic_drag_fuse" size={33} color="$primary_color" />
      <Text style={styles.markText}>{text}</Text>
    </View>
  );
}

const SIDE = 32;
/** Across the window, as long as the slider hasn't measured itself. */
const measureWidth = DEVICE_WIDTH - 2 * SIDE;

const styles = CStyleSheet.create({
  slider: { marginTop: 10, marginHorizontal: SIDE },
  mark: { width: 41, height: 50, alignItems: 'center' },
  markText: {
    // Long texts reach over the thumb's edges, not into a second line.
    minWidth: 64,
    textAlign: 'center',
    fontSize: '$font_size_tag',
    lineHeight: '$font_size_tag_line_height',
    color: '$primary_color',
  },
});
