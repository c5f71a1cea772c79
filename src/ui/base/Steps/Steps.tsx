import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import { isDot, type StepProps, StepsContext, type StepsLayout } from './Step';
import { createStyles, type StepsStyles } from './styles';

const MOST_IN_A_ROW = 5;

const isStep = (child: ReactNode): child is ReactElement<StepProps> =>
  isValidElement(child) && (child.type as { isStep?: boolean }).isStep === true;

export interface StepsProps extends Partial<StepsLayout> {
  /** The width of each step in a row that isn't "flex". */
  space?: number;
  /** Of the lines before the current step of a row. */
  activeLineColor?: string;
  inActiveLineColor?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StepsStyles;
  children?: ReactNode;
}

/** Circles joined by lines, which show how far something has come. */
export function Steps({
  active,
  direction = 'horizontal',
  layoutType = 'flex',
  space = 90,
  ...props
}: StepsProps) {
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  // The circles of a column line up to the right of the widest element beside them.
  const [leftWidth, setLeftWidth] = useState(0);

  const horizontal = direction === 'horizontal';
  const children = Children.toArray(props.children);
  const steps = (horizontal ? children.slice(0, MOST_IN_A_ROW) : children).filter(isStep);
  const layout = { active, direction, layoutType, stepsCount: steps.length };
  const dots = steps.map((step, index) => isDot(step.props, index, layout));
  const isAllDot = dots.every(Boolean);

  const cell = !horizontal
    ? { flexDirection: 'row' as const }
    : layoutType === 'flex'
      ? { flex: 1 }
      : { width: space };

  /** From the centre of the step's circle to the next one. The circles lie above it. */
  const line = (index: number): ViewStyle => {
    const size = theme.steps_line_size;
    const done = horizontal && active !== undefined && index < active;
    const backgroundColor = done
      ? props.activeLineColor || theme.primary_color
      : props.inActiveLineColor || theme.text_color_forbidden;
    if (horizontal) {
      const middle = (isAllDot ? theme.setps_dot_size : theme.steps_dot_fill_size) / 2;
      // Spread steps have their first and last circle nearer to the ends.
      const inset = theme.steps_hor_padding_horizontal + theme.steps_dot_fill_size + middle;
      const left = layoutType === 'left' && index === 0 ? inset : '50%';
      const right = layoutType === 'left' && index === steps.length - 2 ? inset - space : '-50%';
      return { backgroundColor, height: size, top: middle, left, right };
    }
    const middle = theme.steps_dot_fill_size_ver / 2;
    const gap = dots[index + 1] ? middle - theme.setps_dot_size / 2 : 0;
    const left = leftWidth + theme.vertical_center_margin + middle - size / 2;
    return { backgroundColor, width: size, left, top: middle, bottom: -gap };
  };

  return (
    <View
      style={[
        styles.wrapper,
        {
          paddingHorizontal: horizontal
            ? theme.steps_hor_padding_horizontal
            : theme.steps_ver_padding_horizontal,
        },
        horizontal && { flexDirection: 'row' },
        horizontal && layoutType === 'flex' && { width: '100%' },
        props.style,
      ]}
    >
      <StepsContext.Provider value={layout}>
        {steps.map((step, index) => (
          <View key={step.key} style={[styles.stepsChildrenWrapper, cell]}>
            {!horizontal && (
              <View
                style={{ minWidth: leftWidth }}
                onLayout={({ nativeEvent }) =>
                  setLeftWidth(widest => Math.max(widest, nativeEvent.layout.width))
                }
              >
                {isValidElement(step.props.leftSlot) && step.props.leftSlot}
              </View>
            )}
            {cloneElement(step, { index, isAllDot })}
            {index < steps.length - 1 && <View style={[styles.stepLine, line(index)]} />}
          </View>
        ))}
      </StepsContext.Provider>
    </View>
  );
}
