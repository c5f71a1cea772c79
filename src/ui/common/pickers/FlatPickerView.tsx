/*
 * Shows a tree of options as a row of tabs over pages that lie side by side, one page for each
 * level, and reports the path the user takes. One held state carries the model, the active tab and
 * the inputs both were built from; pressing an option replaces the model, and tabs, pages and the
 * confirm button are read from it. Setting a tab makes an effect scroll the pages, while a swipe
 * sets the tab once it settles. A second effect asks for children that a chosen node lacks and
 * puts the answer into the latest model.
 */
import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView as ScrollElement } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../layout/measures';
import { logUtils } from '../logUtils';
import { TouchItem } from '../menus/Item';
import {
  ActivityIndicator,
  CStyleSheet,
  FlatList,
  ScrollView,
  type StyleProp,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from '../primitives';
import { Tabs } from '../tabs/Tabs';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import {
  type Cascade,
  type CascadeNode,
  type CascadeValue,
  FlatPickerAdapter,
  getInitializedConfig,
  type QueryItems,
} from './FlatPickerAdapter';

/**
 * Both lists run from the first level down and match by index. After a press on a node that has
 * children, onChange gets a path that isn't whole yet.
 */
type Report = (values: CascadeValue[], valueObjects: readonly CascadeNode[]) => void;

export interface FlatPickerViewProps {
  /**
   * Compared by identity, like `initialValue`: an array built anew at each render of the owner
   * would throw the user's choice away each time.
   */
  data?: Cascade['data'];
  /** The path to start from. Another one, or other data, starts the picker anew. */
  initialValue?: Cascade['value'];
  /** Of the level that is still to be chosen. */
  tabTitle?: string;
  /** Makes each tab only as wide as its label. */
  autoWidth?: boolean;
  okText?: string;
  /** Lets the user confirm a path that could go on. */
  okEnable?: boolean;
  scrollAnimated?: boolean;
  /**
   * Needed as soon as a node in the tree has `needQuery`; without it the level below that node
   * never fills.
   */
  getQueryItems?: QueryItems;
  /**
   * Called before onChange for the same press. Levels count from 0.
   */
  onPickerChange?: (value: CascadeValue, node: CascadeNode, level: number) => void;
  onChange?: Report;
  /**
   * Gets two empty lists if `okEnable` is set and nothing was chosen.
   */
  onOk?: Report;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof stylesDefault>;
}

/**
 * Opens on the last tab: a leaf path such as [1, '变质'] has two tabs and starts on tab 1, and
 * without a value the single placeholder tab gives tab 0. The inputs are kept beside the model so
 * that a later render can tell whether they were replaced.
 */
function start({ data, initialValue, tabTitle }: FlatPickerViewProps) {
  const model = new FlatPickerAdapter({ data, value: initialValue, defaultTabLabel: tabTitle });
  return { data, initialValue, model, active: { tab: model.tabs.length - 1 } };
}

/** A choice from a tree, one page for each level. */
export function FlatPickerView(props: FlatPickerViewProps) {
  const { okText = '确定', okEnable = false, scrollAnimated = true } = props;
  const styles = useStyles(stylesDefault, props.styles);
  const [held, setHeld] = useState(() => start(props));
  // Set while rendering, so React draws again before the old path reaches the screen. The new
  // state holds the present props, which makes the comparison equal on the next pass and ends the
  // loop.
  if (held.data !== props.data || held.initialValue !== props.initialValue) setHeld(start(props));
  const { model, active } = held;
  const { tabs } = model;
  // A fresh `active` object even for the same tab, so the scroll effect runs again and brings the
  // pages back in line.
  const showTab = (tab: number) => setHeld(latest => ({ ...latest, active: { tab } }));

  const pager = useRef<ScrollElement>(null);
  const dragged = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the pages follow the tab, not the other way round
  useEffect(() => {
    const scroll = () => pager.current?.scrollTo({ x: active.tab * DEVICE_WIDTH, animated: scrollAnimated });
    // A page that was just added has to be there first.
    const timer = setTimeout(scroll, 100);
    // A tab set within the 100 ms replaces the pending scroll, so only the latest one moves the
    // pages.
    return () => clearTimeout(timer);
  }, [active]);
  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Counts only when a finger began the scroll; an end reported for the effect's own scrollTo
    // must not set the tab again. Rounding absorbs fractions: an offset of 359.6 on a width of 360
    // gives tab 1.
    if (dragged.current) showTab(Math.round(nativeEvent.contentOffset.x / DEVICE_WIDTH));
    dragged.current = false;
  };

  const { curLeft } = model;
  // The node whose request was rejected. It no longer counts as waiting, which keeps the effect
  // from asking again until the user chooses it once more.
  const [failed, setFailed] = useState<CascadeNode>();
  const isWaiting = curLeft !== failed && model.needsQuery(curLeft);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a level is asked for once, when it is come to
  useEffect(() => {
    if (!curLeft || !isWaiting) return;
    if (!props.getQueryItems) {
      logUtils.error('FlatPicker', '请实现getQueryItems方法');
      return;
    }
    // The answer goes into the latest model under its own node, so a choice made meanwhile stays.
    // An empty answer turns the node into a leaf: the placeholder tab goes, two tabs become one,
    // and `activeTab` is held at 0 though `active.tab` is still 1.
    props.getQueryItems(curLeft).then(
      children => setHeld(latest => ({ ...latest, model: latest.model.updateData(curLeft, children) })),
      // Choosing the node again asks once more.
      () => setFailed(curLeft),
    );
  }, [curLeft, isWaiting]);

  const choose = (node: CascadeNode, level: number) => {
    // Pressing the chosen option again reports nothing and keeps the levels below. The failed node
    // is let through, as this press is its retry.
    if (model.value[level] === node.value && node !== failed) return;
    setFailed(undefined);
    // Cuts off this level and what lay below: with [1, '破损'], a press on '天气原因' at level 0 gives
    // ['天气原因'].
    const next = model.updateValue([...model.value.slice(0, level), node.value]);
    props.onPickerChange?.(node.value, node, level);
    props.onChange?.(next.value, next.valueObjects);
    // Moves on to the placeholder tab if there is more to choose. A leaf adds no level, so the
    // picker stays on the leaf's page.
    setHeld(latest => ({ ...latest, model: next, active: { tab: next.tabs.length - 1 } }));
  };

  const canConfirm = okEnable || model.isChooseAll;
  return (
    <View style={[styles.outBox, props.style]}>
      <View style={styles.tabsBox}>
        <Tabs
          tabs={tabs}
          activeTab={Math.min(active.tab, tabs.length - 1)}
          autoWidth
          scrollEnable
          styles={{ tab: { paddingHorizontal: 16 } }}
          renderTabStyle={props.autoWidth ? undefined : () => styles.defaultTabBox}
          onChange={(_, tab) => showTab(tab)}
          style={styles.tabs}
        />
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={12}
          disabled={!canConfirm}
          onPress={() => props.onOk?.(model.value, model.valueObjects)}
        >
          <Text style={canConfirm ? styles.textOK : styles.textUnOK}>{okText}</Text>
        </TouchableOpacity>
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.horScrollBox}
        onScrollBeginDrag={() => {
          dragged.current = true;
        }}
        onMomentumScrollEnd={settle}
      >
        {model.itemsForRender.map((nodes, level) =>
          model.needsQuery(model.getLeft(level)) ? (
            <View key="waiting" style={styles.activityIndicatorBox}>
              <ActivityIndicator color="$primary_color" />
            </View>
          ) : (
            <FlatList
              // biome-ignore lint/suspicious/noArrayIndexKey: a page is its level; other options begin at their first one
              key={`${level} ${model.value.slice(0, level)}`}
              style={own.page}
              nestedScrollEnabled
              showsVerticalScrollIndicator={false}
              data={nodes}
              extraData={model}
              keyExtractor={(_, row) => String(row)}
              renderItem={({ item, index }) => (
                <TouchItem
                  label={item.label}
                  numberOfLines={3}
                  chosed={item.value === model.value[level]}
                  showIconOnChose={false}
                  showLine={index < nodes.length - 1}
                  onPress={() => choose(item, level)}
                />
              )}
            />
          ),
        )}
      </ScrollView>
    </View>
  );
}

// Its `data` and `value` fit `data` and `initialValue` here, and the nodes it opened aren't asked
// for again.
FlatPickerView.getInitializedConfig = getInitializedConfig;

/**
 * The keys are also the names that the `styles` prop may override, so renaming one changes what
 * pages can pass.
 */
export const stylesDefault = CStyleSheet.create({
  outBox: {
    height: 0.37 * DEVICE_HEIGHT,
    paddingBottom: Math.max(10, bottomHeight),
    backgroundColor: '$container_bg_color',
  },
  tabsBox: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$container_bg_color',
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
  },
  tabs: { flexShrink: 1 },
  defaultTabBox: { minWidth: DEVICE_WIDTH / 5 },
  textOK: { color: '$primary_color', marginHorizontal: 16 },
  textUnOK: { color: '$text_color_forbidden', marginHorizontal: 16 },
  horScrollBox: {},
  activityIndicatorBox: {
    width: DEVICE_WIDTH,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/**
 * Kept out of the styles that pages may override: scrollTo and settle both reckon with pages
 * exactly DEVICE_WIDTH wide.
 */
const own = CStyleSheet.create({ page: { width: DEVICE_WIDTH } });
