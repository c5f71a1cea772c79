import type { Ref } from 'react';
import type {
  ScrollView as ScrollElement,
  ScrollViewProps,
  StyleProp,
  View as ViewElement,
} from 'react-native';
import { CommonIcon } from '../icons/CommonIcon';
import { DEVICE_WIDTH } from '../layout/measures';
import { CStyleSheet, ScrollView, Text, TouchableOpacity, View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';
import { CountMark } from './CountMark';
import { useFilterContext } from './filterContext';
import type { HeaderStatusEntry } from './model/types';

export interface FilterHeaderProps {
  /** Tabs that share the width, or pills. */
  type?: 'default' | 'ellipse';
  /** By tab, in their order. */
  data: Record<string, HeaderStatusEntry>;
  onItemPress?: (entry: HeaderStatusEntry, key: string) => void;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  renderHeaderItemsStyle?: (entry: HeaderStatusEntry, key: string) => StyleProp<ViewStyle>;
  wrapperRef?: Ref<ViewElement>;
  scrollBoxRef?: Ref<ScrollElement>;
  onBoxScroll?: ScrollViewProps['onScroll'];
  scrollBoxContentOffset?: ScrollViewProps['contentOffset'];
}

/** At most so many tabs fill the window; the others scroll into view. */
const VISIBLE_TABS = 4;

/** The tabs of a filter bar, each with what is chosen in it. */
export function FilterHeader({ type = 'default', data, ...props }: FilterHeaderProps) {
  const looks = { default: [styles.bar, styles.tab], ellipse: [undefined, styles.pill] };
  if (!looks[type]) return null;
  const [barLook, itemLook] = looks[type];
  const entries = Object.entries(data);
  const width = type === 'default' && { width: DEVICE_WIDTH / Math.min(entries.length, VISIBLE_TABS) };
  return (
    <View ref={props.wrapperRef} collapsable={false} style={[barLook, props.style]}>
      <ScrollView
        ref={props.scrollBoxRef}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={props.onBoxScroll}
        contentOffset={props.scrollBoxContentOffset}
        contentContainerStyle={type === 'ellipse' && styles.pills}
      >
        {entries.map(([key, entry]) => (
          <TouchableOpacity
            key={key}
            role="tab"
            aria-selected={entry.status === 'open'}
            activeOpacity={0.6}
            style={[itemLook, width, props.itemStyle, props.renderHeaderItemsStyle?.(entry, key)]}
            onPress={() => props.onItemPress?.(entry, key)}
          >
            <HeaderItem {...entry} inPill={type === 'ellipse'} />
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

function HeaderItem({ title, name, status, activeCount, inPill }: HeaderStatusEntry & { inPill: boolean }) {
  const { showCount, headerText, smallMarks } = useFilterContext().rules;
  const isPair = status === 'sortUp' || status === 'sortDown';
  const isPlain = status === 'close' && !name;
  return (
    <>
      <Text numberOfLines={1} style={[styles.text, { color: isPlain ? '$text_color' : '$primary_color' }]}>
        {headerText(name || title)}
      </Text>
      {showCount && activeCount > 1 && status !== 'open' ? (
        <CountMark count={activeCount} />
      ) : (
        <StatusMark status={status} size={smallMarks && (inPill || isPair) ? 6 : 8} />
      )}
    </>
  );
}

function StatusMark({ status, size }: Pick<HeaderStatusEntry, 'status'> & { size: number }) {
  const mark = (name: 'ic_fold' | 'ic_spread', style?: ViewStyle) => (
    <CommonIcon
      name={name}
      size={size}
      color={status === 'close' ? '$text_color_hint' : '$primary_color'}
      style={style}
    />
  );
  const sorted = (by: HeaderStatusEntry['status']) => ({ opacity: status === by ? 1 : 0.3 });
  return (
    <View style={styles.mark}>
      {status === 'close' && mark('ic_spread')}
      {status === 'open' && mark('ic_fold')}
      {(status === 'sortUp' || status === 'sortDown') && (
        <>
          {mark('ic_fold', sorted('sortUp'))}
          {mark('ic_spread', sorted('sortDown'))}
        </>
      )}
    </View>
  );
}

const item = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 } as const;

const styles = CStyleSheet.create({
  bar: { height: 44, backgroundColor: '$container_bg_color' },
  tab: { ...item, height: '100%', paddingHorizontal: 8 },
  pills: { gap: 12 },
  pill: {
    ...item,
    height: 28,
    maxWidth: DEVICE_WIDTH / 3,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '$container_bg_color',
  },
  text: { flexShrink: 1, fontSize: '$font_size_hint' },
  mark: { minWidth: 12, alignItems: 'center', justifyContent: 'center' },
});
