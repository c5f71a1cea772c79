import {
  type DependencyList,
  type EffectCallback,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
  useState,
} from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { weekDays } from '#/platform/days';
import { remembered } from '#/platform/remembered';
import { usePopup } from '#/platform/ui/portal';
import { ThemeContext, ThemeContextNew } from '.';
import { fadeIn, fadeOut, slideIn, slideOut } from './animations';
import { mergeStyles, type StyleOverrides } from './mergeStyles';
import type { Theme } from './Theme';
import type { ThemeNew } from './ThemeNew';

export { useWindowDimensions } from 'react-native';

export function useMount(callback: () => unknown) {
  const first = useRef(callback);
  useEffect(() => void first.current(), []);
}

export function useUnmount(callback: () => unknown) {
  const first = useRef(callback);
  useEffect(() => () => void first.current(), []);
}

/** Whether the component is still there when something that it began has ended. */
export function useIsMounted() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}

type Effect = (effect: EffectCallback, dependencies?: DependencyList) => void;

const afterFirst =
  (useAnyEffect: Effect) =>
  (callback: () => unknown, dependencies?: DependencyList): void => {
    const drawn = useRef(false);
    useAnyEffect(() => {
      if (drawn.current) callback();
      drawn.current = true;
    }, dependencies);
  };

/** Runs the callback after every drawing in which a dependency changed, except the first. */
export const useUpdate = afterFirst(useEffect);
/** The same before the drawing shows. */
export const useLayoutUpdate = afterFirst(useLayoutEffect);

export const useTheme = () => useContext(ThemeContext);
export const useThemeNew = () => useContext(ThemeContextNew);

/** Built once for each theme, and shared by all controls of a kind. */
const stylesOf = remembered((factory: (theme: never) => object) =>
  remembered((theme: object) => StyleSheet.create(factory(theme as never) as Record<string, ViewStyle>)),
);

/** A control's named styles: built from the theme, with the caller's `styles` laid over them. */
export const useStyle = <Styles extends object>(
  factory: (theme: Theme) => Styles,
  overrides?: StyleOverrides<Styles>,
) => mergeStyles(stylesOf(factory)(useTheme()) as Styles, overrides);

export const useStyleNew = <Styles extends object>(
  factory: (theme: ThemeNew) => Styles,
  overrides?: StyleOverrides<Styles>,
) => mergeStyles(stylesOf(factory)(useThemeNew()) as Styles, overrides);

/** Keeps the content drawn above the pages, in the caller's theme, while the caller is mounted and gives any. */
export function usePortal(content?: ReactNode, zIndex?: number) {
  const theme = useTheme();
  const themeNew = useThemeNew();
  usePopup(
    content && (
      <ThemeContext.Provider value={theme}>
        <ThemeContextNew.Provider value={themeNew}>{content}</ThemeContextNew.Provider>
      </ThemeContext.Provider>
    ),
    zIndex,
  );
  return null;
}

const animations = { fade: [fadeOut, fadeIn], slide: [slideOut, slideIn] };

/** A value between 0 and 1 that `toggle` drives; its promise settles at the animation's end, however it ends. */
export function useAnimate(kind: 'fade' | 'slide', duration = 400) {
  const animateValue = useAnimatedValue();
  const toggle = (show: boolean) =>
    new Promise<void>(resolve => {
      animations[kind][Number(show)](animateValue.current, duration).start(() => resolve());
    });
  return { animateValue, toggle };
}

export function useAnimatedValue(start = 0) {
  const [holder] = useState(() => ({ current: new Animated.Value(start) }));
  return holder;
}

type Ended = (visible: boolean) => void;

/** Slides in after `visible` has turned true, and turns it false after sliding out. */
export function useSlideAnimate() {
  const slideValue = useAnimatedValue();
  const [visible, setState] = useState(false);
  const opened = useRef<Ended>(undefined);
  const setVisible = useCallback(
    (show: boolean, callback?: Ended) => {
      if (show) {
        opened.current = callback;
        setState(true);
        return;
      }
      slideOut(slideValue.current).start(() => {
        callback?.(false);
        setState(false);
      });
    },
    [slideValue],
  );
  useEffect(() => {
    if (visible) slideIn(slideValue.current).start(() => opened.current?.(true));
  }, [visible, slideValue]);
  return { slideValue, visible, setVisible };
}

export function useForceUpdate() {
  const [, draw] = useReducer((count: number) => count + 1, 0);
  return () => draw();
}

/** The value of the previous drawing; null at the first. */
export function usePrevProps<Value>(value: Value) {
  const previous = useRef<Value>(null);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

/** The week days in order from the given one, 0 being Sunday. */
export const useWeekDays = (firstDayOfWeek?: number) =>
  useMemo(() => weekDays(firstDayOfWeek), [firstDayOfWeek]);

/** Runs the callback once the returned function has not been called for `delay` ms. */
export function useDebounce<Args extends unknown[]>(callback: (...args: Args) => void, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (...args: Args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => callback(...args), delay);
  };
}
