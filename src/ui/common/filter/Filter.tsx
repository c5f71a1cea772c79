import { type ComponentType, useRef, useState } from 'react';
import { type ScrollView, type StyleProp, useWindowDimensions, type View as ViewElement } from 'react-native';
import { clamp } from '#/platform/numbers';
import { type Frame, frameOf } from '#/platform/ui/frameOf';
import { GuideWrapper } from '../guide/GuideWrapper';
import { StatusBarHeight } from '../layout/measures';
import { CStyleSheet } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';
import { FilterHeader, type FilterHeaderProps } from './FilterHeader';
import { FilterOverlay } from './FilterOverlay';
import { FilterProvider } from './filterContext';
import { LevelOne, LevelZero } from './levels/LevelOne';
import { LevelTwo } from './levels/LevelTwo';
import { FilterBean, type FilterSource } from './model/FilterBean';
import type {
  FilterData,
  FilterPageHooks,
  FilterPanelConfig,
  FilterSelectResult,
  FilterType,
  TabChoice,
} from './model/types';
import { BaseFilter } from './panels/BaseFilter';
import { FlatFilter } from './panels/FlatFilter';
import { MultiFilter } from './panels/MultiFilter';
import type { FilterPanelProps } from './panels/panel';
import { SortFilter } from './panels/SortFilter';
import { driverRules, type FilterRules } from './rules';
import { useFilterTabs } from './useFilterTabs';

const panels = {
  base_filter: BaseFilter,
  sort_filter: SortFilter,
  multi_filter: MultiFilter,
  flat_filter: FlatFilter,
  level_two: LevelTwo,
  level_one: LevelOne,
  level_zero: LevelZero,
} as unknown as Partial<Record<FilterType, ComponentType<FilterPanelProps<unknown, TabChoice>>>>;

export interface FilterProps extends FilterPageHooks {
  data?: FilterData;
  /** What is chosen, as `selectFilter` of a result tells it. */
  activeSelect?: FilterSource['active'];
  /** What is chosen, in one of a result's other forms. These go before `activeSelect`. */
  deepestActive?: FilterSource['deepestActive'];
  serverActive?: FilterSource['serverActive'];
  /** Told of each confirmed change. */
  onSelect?: (result: FilterSelectResult) => void;
  onReset?: (reset: { activeFilterKey: string }) => void;
  /** Told of each change in a panel, before the confirmation. */
  onChange?: () => void;
  /** "default": the reset button brings a tab back to its defaults. */
  resetType?: 'default';
  /** Panels open at the top of the window, under a copy of the header, or right under the header. */
  modalMode?: 'fullscreen' | 'drop';
  headerType?: FilterHeaderProps['type'];
  /** By tab. */
  config?: Record<string, FilterPanelConfig>;
  rules?: FilterRules;
  /** Of the header. */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaultStyles>;
  headerItemStyle?: StyleProp<ViewStyle>;
  renderHeaderItemsStyle?: FilterHeaderProps['renderHeaderItemsStyle'];
}

/** A row of tabs, each of which opens a panel where the user narrows down a list. */
function FilterBar(props: FilterProps) {
  const { rules = driverRules, headerType } = props;
  const isDrop = props.modalMode === 'drop';
  const [frame, setFrame] = useState<Frame>({ x: 0, y: 0, w: 0, h: 0 });
  const pageHeader = useRef<ViewElement>(null);
  const pageScroll = useRef<ScrollView>(null);
  const offset = useRef({ x: 0, y: 0 });
  const levelTabs = useRef<Record<string, number>>({});
  const styles = useStyles(defaultStyles, props.styles);
  const { height } = useWindowDimensions();

  const measureHeader = async () => setFrame(await frameOf(pageHeader.current));
  const tabs = useFilterTabs({ ...props, rules }, isDrop ? measureHeader : undefined);
  const { bean, openKey, panelKey, close, choose, reset, press } = tabs;
  if (bean.isEmpty && !rules.keepsPlace) return null;
  const header = {
    type: headerType,
    data: bean.headerStatus(openKey),
    itemStyle: props.headerItemStyle,
    renderHeaderItemsStyle: props.renderHeaderItemsStyle,
    onItemPress: (_entry, key) => press(key),
  } satisfies FilterHeaderProps;

  const tab = bean.data[panelKey];
  const Panel = tab && panels[tab.type];
  const top = isDrop ? frame.y + frame.h : StatusBarHeight + 44;
  const context = {
    rules,
    getQueryItems: props.getQueryItems,
    renderEmpty: props.renderEmpty,
    config: props.config?.[panelKey],
    localConfig: {
      activeLLevelTwoTabIndex: levelTabs.current[panelKey],
      changeLevelTwoActiveTabIndex(index: number) {
        levelTabs.current[panelKey] = index;
      },
    },
  };
  return (
    <FilterProvider value={context}>
      <GuideWrapper
        elementType="filter"
        guideNodeBgStyle={guideBox}
        node={
          <FilterProvider value={context}>
            <FilterHeader {...header} style={props.style} />
          </FilterProvider>
        }
        style={styles.wrapperStyle}
      >
        <FilterHeader
          {...header}
          style={props.style}
          wrapperRef={pageHeader}
          scrollBoxRef={pageScroll}
          onBoxScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset;
          }}
        />
      </GuideWrapper>
      <FilterOverlay
        visible={openKey !== '' && openKey === panelKey}
        header={isDrop ? frame : undefined}
        top={StatusBarHeight}
        maskStyle={styles.modalBg}
        onClose={close}
      >
        <FilterProvider value={context}>
          {!isDrop && (
            <FilterHeader
              {...header}
              style={[headerType === 'ellipse' ? styles.pills : styles.tabs, styles.modalFilterStyle]}
              scrollBoxContentOffset={offset.current}
              onBoxScroll={({ nativeEvent }) =>
                pageScroll.current?.scrollTo({ x: nativeEvent.contentOffset.x, animated: false })
              }
            />
          )}
          {Panel && (
            <Panel
              key={panelKey}
              data={tab.data}
              activeSelect={bean.getActiveSelect(panelKey)}
              displayType={tab.displayType}
              style={[
                isDrop && headerType !== 'ellipse' && styles.underTabs,
                // A bar far down the page still gets a panel that can be used.
                { maxHeight: clamp(rules.panelHeight(height, top), 240, height - top) },
              ]}
              onConfirmPress={choice => choose(panelKey, choice)}
              onReset={() => reset(panelKey)}
              onChange={props.onChange}
            />
          )}
        </FilterProvider>
      </FilterOverlay>
    </FilterProvider>
  );
}

/** The header's pills lie on the page. */
const guideBox = { backgroundColor: '$page_bg_color' } as const;

const defaultStyles = CStyleSheet.create({
  wrapperStyle: {},
  modalBg: { backgroundColor: '$mask_color' },
  /** The copy of the header above a panel at the top of the window. */
  modalFilterStyle: {},
  tabs: { borderBottomWidth: CStyleSheet.hairlineWidth, borderColor: '$border_color' },
  pills: { padding: 8, backgroundColor: '$page_bg_color' },
  underTabs: { borderTopWidth: CStyleSheet.hairlineWidth, borderColor: '$border_color' },
});

export const Filter = Object.assign(FilterBar, {
  /** What a bar with these tabs would report before the user has chosen anything. */
  getDefaultActive: (data: FilterData = {}) => new FilterBean({ data }).result(),
});
