/*
 * Wraps the month panel with a title, arrows and a confirm button, in a popup or in place. It
 * keeps two states, the index of the month shown and the current selection, while the owner
 * decides through `visible` whether the popup is open. A press on a day goes to `onChange` and
 * into the state; the button then hands that state to `onConfirm`. The arrows move the index
 * through the months between the bounds.
 */
import { type ReactElement, useMemo, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { monthsBetween } from '#/platform/days';
import { isIphoneX } from '#/platform/screen';
import { Button } from '../Button';
import { TouchableOpacity } from '../core/touchables';
import { Icon } from '../icons/Icon';
import { Popup } from '../popup/Popup';
import type { ThemeNew } from '../theme';
import { useStyleNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { padZero } from '../utils';
import { CalendarPanel, type CalendarPanelProps, type CalendarType } from './CalendarPanel';
import type { Selection } from './DayGrid';

const arrowWrapper: ViewStyle = { position: 'absolute', top: 11, bottom: 11, justifyContent: 'center' };

const createStyles = (theme: ThemeNew) => ({
  title: { fontSize: theme.font_size, fontWeight: 'bold', color: theme.text_color } satisfies TextStyle,
  headerWrapper: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 16,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  leftArrowWrapper: { ...arrowWrapper, left: 12 },
  rightArrowWrapper: { ...arrowWrapper, right: 12 },
  btnWrapper: { paddingTop: 8, paddingHorizontal: 16, backgroundColor: theme.page_bg_color },
});

interface PopupCalendarProps<Type extends CalendarType = 'single'>
  extends Pick<
    CalendarPanelProps<Type>,
    'type' | 'firstDayOfWeek' | 'minDate' | 'maxDate' | 'inRangeColor' | 'renderDate' | 'onChange'
  > {
  /**
   * Read only by the popup; a calendar in its place on the page is drawn regardless.
   */
  visible?: boolean;
  /** The calendar opens, has closed or asks to be closed. */
  onVisibleChange?: (visible: boolean) => void;
  /** Whether it lies in a popup at the bottom or in its place on the page. */
  poppable?: boolean;
  /** The place of the month shown first among those between the bounds. */
  monthOffset?: number;
  maskClosable?: boolean;
  showConfirmButton?: boolean;
  confirmButtonText?: string;
  /** Read only when the calendar is first drawn. */
  defaultDate?: Selection<Type>;
  /**
   * Confirming does not close the calendar: the owner calls `close`, at once or after its own
   * work. The selection is undefined while nothing has been chosen and there is no default.
   */
  onConfirm?: (selection: Selection<Type> | undefined, close: () => void) => void;
  leftArrow?: ReactElement;
  rightArrow?: ReactElement;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** The last month shown when nothing bounds the days. */
function inSixMonths() {
  const now = new Date();
  // Without a day the date is the first of its month, and a month past December rolls into the
  // next year: September is 8, and 8 + 6 = 14 gives March.
  return new Date(now.getFullYear(), now.getMonth() + 6);
}

/** Months to leaf through and choose days in, with a button to confirm them. */
export function PopupCalendar<Type extends CalendarType = 'single'>(props: PopupCalendarProps<Type>) {
  const { poppable = true, minDate, maxDate, onVisibleChange } = props;
  const styles = useStyleNew(createStyles, props.styles);
  const { width } = useWindowDimensions();
  // The offset counts only on the first render; later changes of the prop do not move the month.
  const [index, setIndex] = useState(props.monthOffset ?? 0);
  const [selection, setSelection] = useState(props.defaultDate);
  // The dates are compared by identity, so a bound created anew on each render rebuilds the list
  // each time.
  const months = useMemo(
    () => monthsBetween(minDate ?? new Date(), maxDate ?? inSixMonths()),
    [minDate, maxDate],
  );
  // The index is not reset when the bounds change and may then point past the list. The title
  // falls back to the current month, and so does the panel, which gets undefined for its month, so
  // the two still agree.
  const shown = months[index] ?? new Date();
  // Only asks the owner to close. The popup gets it for both `onClose` and `onClosed`, so the
  // owner's handler must bear a repeated false.
  const close = () => onVisibleChange?.(false);
  const confirm = () => props.onConfirm?.(selection, close);

  // `side` picks the test id, style, prop and icon together, so their names must keep this
  // pattern. The step is not checked here: each arrow is drawn only where a month lies on its
  // side.
  const arrow = (side: 'left' | 'right', step: number) => (
    <TouchableOpacity
      testID={`${side}Arrow`}
      hitSlop={11}
      onPress={() => setIndex(index + step)}
      style={styles[`${side}ArrowWrapper`]}
    >
      {props[`${side}Arrow`] ?? <Icon icon={`icon_${side}_outlined`} size={22} />}
    </TouchableOpacity>
  );

  const content = (
    <View testID="popup" style={props.style}>
      <View style={styles.headerWrapper}>
        <Text style={styles.title}>{`${shown.getFullYear()}年${padZero(shown.getMonth() + 1)}月`}</Text>
        {index > 0 && arrow('left', -1)}
        {index < months.length - 1 && arrow('right', 1)}
      </View>
      <CalendarPanel
        type={props.type}
        firstDayOfWeek={props.firstDayOfWeek}
        minDate={minDate}
        maxDate={maxDate}
        inRangeColor={props.inRangeColor}
        renderDate={props.renderDate}
        currentMonth={months[index]}
        selectedDate={selection}
        onChange={next => {
          // The owner is told but cannot refuse: the selection is stored whatever the handler
          // does.
          props.onChange?.(next);
          setSelection(next);
        }}
        style={[own.panel, poppable && own.tallest]}
      />
      {(props.showConfirmButton ?? true) && (
        <View style={[styles.btnWrapper, { paddingBottom: poppable && isIphoneX ? 22 : 0 }]}>
          <Button width={width - 32} onPress={confirm}>
            {props.confirmButtonText ?? '确认'}
          </Button>
        </View>
      )}
    </View>
  );
  if (!poppable) return content;
  return (
    <Popup
      visible={props.visible}
      position="bottom"
      maskClosable={props.maskClosable ?? false}
      onOpen={() => onVisibleChange?.(true)}
      onClose={close}
      onClosed={close}
    >
      {content}
    </Popup>
  );
}

/**
 * The negative margin takes back 12 of the 16 points of padding below the title.
 */
const own = StyleSheet.create({
  panel: { marginTop: -12 },
  // Six weeks, so that the popup keeps its height from month to month.
  tallest: { height: 338 },
});
