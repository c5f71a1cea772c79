import {
  Children,
  cloneElement,
  isValidElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pager, type PagerHandle } from '#/platform/ui/Pager';
import type { ThemeNew } from '../../base/theme';
import { useStyleNew } from '../../base/theme/hooks';
import type { StyleOverrides } from '../../base/theme/mergeStyles';
import type { CarouselItemProps } from './CarouselItem';

const createStyles = (theme: ThemeNew) => ({
  wrapper: { position: 'relative' } satisfies ViewStyle,
  indicatorWrapper: {
    position: 'absolute',
    bottom: theme.carousel_indicator_bottom_m,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.carousel_indicator_gutter,
  } satisfies ViewStyle,
  indicatorWrapperLeft: { justifyContent: 'flex-start', paddingLeft: 24 } satisfies ViewStyle,
  indicatorWrapperRight: { justifyContent: 'flex-end', paddingRight: 24 } satisfies ViewStyle,
  indicatorItemLine: {
    width: theme.carousel_indicator_w_l,
    height: theme.carousel_indicator_h_l,
    backgroundColor: theme.text_color_revert,
    opacity: 0.4,
  },
  indicatorItemCircle: {
    width: theme.carousel_indicator_w_c,
    height: theme.carousel_indicator_h_c,
    borderRadius: theme.carousel_indicator_h_c,
    backgroundColor: theme.text_color_revert,
    opacity: 0.4,
  },
  indicatorItemLineActive: { width: theme.carousel_indicator_active_w, opacity: 1 },
  indicatorItemCircleActive: { opacity: 1 },
});

type Styles = ReturnType<typeof createStyles>;

export interface CarouselHandle {
  prev(): void;
  next(): void;
  change(index: number): void;
}

export interface CarouselProps {
  /** The pages move upwards, by themselves alone, and are as wide as the box around them. */
  vertical?: boolean;
  autoPlay?: boolean;
  autoplayTimeout?: number;
  showIndicators?: boolean;
  /** The first page shown; later changes don't count. */
  selectedIndex?: number;
  indicatorsType?: 'line' | 'circle';
  indicatorsPosition?: 'bottom' | 'bottom-left' | 'bottom-right';
  /** Goes on from the last page to the first, and back. */
  loop?: boolean;
  renderIndicators?: (index: number) => ReactNode;
  /** Handed to every page; the pages are as wide as the window anyway. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<Styles>;
  /** The carousel came to rest on a page, perhaps the same as before. */
  onChange?: (index: number) => void;
  children?: ReactNode;
  ref?: Ref<CarouselHandle>;
}

/** Pages as wide as the window that move on by themselves and can be swiped. */
export function Carousel(props: CarouselProps) {
  const { autoPlay = true, autoplayTimeout = 3000, loop = false, height = 180, children } = props;
  const { selectedIndex = 0, showIndicators = true, renderIndicators, onChange } = props;
  const styles = useStyleNew(createStyles, props.styles);
  const pager = useRef<PagerHandle>(null);
  // A new record for each report: the wait begins anew also on the same page.
  const [rest, setRest] = useState({ index: selectedIndex });
  const pages = Children.toArray(children);
  const count = pages.length;
  const { index } = rest;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each rest begins the wait anew, and so do more pages or fewer
  useEffect(() => {
    if (!autoPlay || count < 2) return;
    const next = loop || index + 1 < count ? index + 1 : 0;
    const timer = setInterval(() => {
      if (!pager.current?.isSwiped()) pager.current?.setPage(next);
    }, autoplayTimeout);
    return () => clearInterval(timer);
  }, [rest, loop, autoPlay, autoplayTimeout, count]);

  const change = (page: number) => pager.current?.setPage(page);
  useImperativeHandle(props.ref, () => ({
    prev: () => change(index - 1),
    next: () => change(index + 1),
    change,
  }));

  return (
    <View style={[styles.wrapper, props.style]}>
      <Pager
        ref={pager}
        vertical={props.vertical}
        scrollEnabled={!props.vertical}
        infinity={loop}
        height={height}
        initialPage={index}
        onPageSelected={page => {
          onChange?.(page);
          setRest({ index: page });
        }}
      >
        {pages.map(page =>
          isValidElement<CarouselItemProps>(page) ? cloneElement(page, { width: props.width, height }) : page,
        )}
      </Pager>
      {showIndicators &&
        (renderIndicators ? (
          renderIndicators(index)
        ) : (
          <Indicators {...props} {...{ count, index, styles }} />
        ))}
    </View>
  );
}

type IndicatorsProps = Pick<CarouselProps, 'indicatorsType' | 'indicatorsPosition'> & {
  count: number;
  index: number;
  styles: Styles;
};

function Indicators(props: IndicatorsProps) {
  const { indicatorsType = 'line', indicatorsPosition, count, index, styles } = props;
  const [item, active] =
    indicatorsType === 'line'
      ? [styles.indicatorItemLine, styles.indicatorItemLineActive]
      : [styles.indicatorItemCircle, styles.indicatorItemCircleActive];
  return (
    <View
      pointerEvents="none"
      style={[
        styles.indicatorWrapper,
        indicatorsPosition === 'bottom-left' && styles.indicatorWrapperLeft,
        indicatorsPosition === 'bottom-right' && styles.indicatorWrapperRight,
      ]}
    >
      {Array.from({ length: count }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an indicator is its place
        <View key={page} style={[item, page === index && active]} />
      ))}
    </View>
  );
}
