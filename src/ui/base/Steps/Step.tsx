import { createContext, isValidElement, type ReactElement, type ReactNode, useContext } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSvgMap';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import { createStyles, type StepsStyles } from './styles';

export interface StepsLayout {
  /** The position of the current step. */
  active?: number;
  direction: 'horizontal' | 'vertical';
  /** In a row: equal shares of the width, or steps of one width, which "left" spreads to the row's ends. */
  layoutType: 'flex' | 'left' | (string & {});
}

export const StepsContext = createContext<StepsLayout & { stepsCount: number }>({
  active: 0,
  direction: 'horizontal',
  layoutType: 'flex',
  stepsCount: 1,
});

export interface StepProps {
  /** Shown in the circle, usually the step's number. */
  text?: string | number;
  title?: string;
  subTitle?: string;
  /** The icon in the circle when there is no text. A circle without either is a dot. */
  activeIcon?: IconName;
  inActiveIcon?: IconName;
  activeIconColor?: string;
  inActiveIconColor?: string;
  /** Of the circle. */
  activeColor?: string;
  inActiveColor?: string;
  /** Takes the place of the circle. */
  children?: ReactElement;
  /** In a column only: beside the circle and below the titles. */
  leftSlot?: ReactNode;
  rightSlot?: ReactNode;
  /** Both are set by the steps around it. */
  index?: number;
  isAllDot?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StepsStyles;
}

/** In a row the steps up to the current one are on, in a column that one alone. */
const isOn = (index: number, { active = -1, direction }: StepsLayout) =>
  direction === 'horizontal' ? index <= active : index === active;

export const isDot = (step: StepProps, index: number, layout: StepsLayout) =>
  isEmpty(step.text) && !(isOn(index, layout) ? step.activeIcon : step.inActiveIcon);

const square = (side: number) => ({ width: side, height: side });

export function Step({ index = 0, isAllDot, ...step }: StepProps) {
  const layout = useContext(StepsContext);
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, step.styles);
  const on = isOn(index, layout);
  const horizontal = layout.direction === 'horizontal';
  const full = horizontal ? theme.steps_dot_fill_size : theme.steps_dot_fill_size_ver;

  const circle = () => {
    if (isValidElement(step.children)) return step.children;
    const side = isDot(step, index, layout) ? theme.setps_dot_size : full;
    const color = on
      ? step.activeColor || theme.primary_color
      : step.inActiveColor || theme.text_color_forbidden;
    const icon = on ? step.activeIcon : step.inActiveIcon;
    return (
      <View style={[styles.stepDotWrapper, square(side), { borderRadius: side / 2, backgroundColor: color }]}>
        {!isEmpty(step.text) ? (
          <Text style={styles.dotText}>{step.text}</Text>
        ) : (
          icon && (
            <Icon
              icon={icon}
              size={horizontal ? theme.steps_icon_size_h : theme.steps_icon_size_v}
              color={(on ? step.activeIconColor : step.inActiveIconColor) || theme.text_color_revert}
            />
          )
        )}
      </View>
    );
  };

  const line = (text: string | undefined, style: StyleProp<TextStyle>, numberOfLines?: number) =>
    Boolean(text) && (
      <Text numberOfLines={numberOfLines} style={style}>
        {text}
      </Text>
    );

  if (!horizontal) {
    return (
      <View style={[styles.stepWrapperVer, step.style]}>
        <View style={[styles.verticalDotWrapper, square(full)]}>{circle()}</View>
        <View style={{ flexShrink: 1 }}>
          {line(step.title, on ? styles.stepTitleVerticalActive : styles.stepTitleVertical)}
          {line(step.subTitle, on ? styles.stepSubTitleVerticalActive : styles.stepSubTitleVertical)}
          {isValidElement(step.rightSlot) && step.rightSlot}
        </View>
      </View>
    );
  }

  const left = layout.layoutType === 'left';
  const first = left && index === 0;
  const last = left && index === layout.stepsCount - 1;
  const title = left
    ? { on: styles.stepLeftLayoutTitleActive, off: styles.stepLeftLayoutTitle }
    : { on: styles.stepTitleActive, off: styles.stepTitle };
  return (
    <View style={[styles.stepWrapperHor, step.style]}>
      <View
        style={{
          width: '100%',
          alignItems: first ? 'flex-start' : last ? 'flex-end' : 'center',
          paddingLeft: first ? full : 0,
          paddingRight: last ? full : 0,
        }}
      >
        <View style={[{ alignItems: 'center', justifyContent: 'center' }, !isAllDot && square(full)]}>
          {circle()}
        </View>
        {line(step.title, [{ marginTop: theme.steps_title_margin_top }, on ? title.on : title.off], 1)}
        {!left &&
          line(
            step.subTitle,
            [
              { marginTop: theme.steps_sub_title_margin_top },
              on ? styles.stepSubTitleActive : styles.stepSubTitle,
            ],
            1,
          )}
      </View>
    </View>
  );
}

/** Marks a component that is drawn as a step: this one, and any that hands its properties on to it. */
Step.isStep = true;
