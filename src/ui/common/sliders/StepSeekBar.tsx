import { Fragment, type ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { clamp } from '#/platform/numbers';
import { useDraft } from '#/ui/base/core/useDraft';
import { CStyleSheet, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';
import { SeekBar, type SeekBarProps, type SeekBarReport, seekBarStyles } from './SeekBar';

export interface StepReport<Step> {
  item: Step;
  index: number;
  position: SeekBarReport['position'];
}

interface StepSeekBarProps<Step> extends Pick<SeekBarProps, 'lineTopSpace' | 'measureWidth'> {
  steps: readonly Step[];
  /** The steps that the thumbs stand on; the last one is also 0 for the right thumb. */
  startPosition?: number;
  endPosition?: number;
  displayStepSign?: boolean;
  /** Draws the sign of a step in place of a short bar. */
  renderSteps?: (item: Step, index: number) => ReactNode;
  renderStartMark?: (report: StepReport<Step>) => ReactNode;
  renderEndMark?: (report: StepReport<Step>) => ReactNode;
  onTouchStart?: (report: StepReport<Step>) => void;
  /** The finger has let go of a thumb, which now rests on a step. */
  onChange?: (report: StepReport<Step>) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof stylesDefault>;
}

/** A slider whose thumbs come to rest on two different steps of a list. */
export function StepSeekBar<Step>(props: StepSeekBarProps<Step>) {
  const { steps, startPosition = 0, displayStepSign = true, lineTopSpace = 20, measureWidth } = props;
  const last = steps.length - 1;
  const endPosition = props.endPosition || last;
  const styles = useStyles(stylesDefault, props.styles);
  const [rest, setRest] = useDraft(
    { start: startPosition, end: endPosition },
    `${startPosition}-${endPosition}`,
  );
  if (!steps.length) return null;

  const reportStep = (value: number, position: SeekBarReport['position']) => {
    const index = clamp(Math.round(value), 0, last);
    return { item: steps[index], index, position };
  };
  const reportHeld = ({ start, end, position }: SeekBarReport) =>
    reportStep(position === 'left' ? start : end, position);

  const settle = (held: SeekBarReport) => {
    const { index, position } = reportHeld(held);
    // The thumbs never rest on the same step.
    const step =
      position === 'left'
        ? reportStep(Math.min(index, rest.end - 1), position)
        : reportStep(Math.max(index, rest.start + 1), position);
    setRest({ ...rest, [position === 'left' ? 'start' : 'end']: step.index });
    props.onChange?.(step);
  };

  return (
    <View style={props.style}>
      <View style={[styles.stepBox, { height: lineTopSpace }]}>
        {displayStepSign &&
          steps.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a step is known by its place
            <Fragment key={index}>
              {props.renderSteps?.(item, index) ?? <View style={styles.defaultStep} />}
            </Fragment>
          ))}
      </View>
      <SeekBar
        max={last}
        start={rest.start}
        end={rest.end}
        fullSpace={0}
        lineTopSpace={lineTopSpace}
        measureWidth={measureWidth}
        styles={styles}
        renderStartMark={value => props.renderStartMark?.(reportStep(value, 'left'))}
        renderEndMark={value => props.renderEndMark?.(reportStep(value, 'right'))}
        onTouchStart={held => props.onTouchStart?.(reportHeld(held))}
        onTouchEnd={settle}
      />
    </View>
  );
}

const stylesDefault = CStyleSheet.create({
  ...seekBarStyles,
  stepBox: {
    position: 'absolute',
    width: '100%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  defaultStep: { width: 3, height: 7, backgroundColor: '$page_bg_color' },
});
