import { type ComponentType, useRef, useState } from 'react';
import { type ScrollView, type StyleProp, useWindowDimensions, type View as ViewElement } from 'react-native';
import { throttle } from '#/platform/functions';
import { clamp } from '#/platform/numbers';
import { frameOf } from '#/platform/ui/frameOf';
import { popupCalendarList } from '../calendar/PopupCalendarList';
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
import { SelectFilterBean } from './model/tabBeans';
import type {
  DateFilterData,
  FilterData,
  FilterPageHooks,
  FilterPanelConfig,
  FilterSelectResult,
  FilterType,
  SelectChoice,
  TabChoice,
} from './model/types';
import { BaseFilter } from './panels/BaseFilter';
import { FlatFilter } from './panels/FlatFilter';
import { MultiFilter } from './panels/MultiFilter';
import type { FilterPanelProps } from './panels/panel';
import { SortFilter } from './panels/SortFilter';
import { driverRules, type FilterRules } from './rules';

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

const noTabs: FilterData = {};

/** A row of tabs, each of which opens a panel where the user narrows down a list. */
function FilterBar(props: FilterProps) {
  const { data = noTabs, activeSelect, rules = driverRules, headerType } = props;
  const isDrop = props.modalMode === 'drop';
  const [openKey, setOpenKey] = useState('');
  const createBean = () => new FilterBean({ ...props, data, active: activeSelect });
  const [bean, setBean] = useState(createBean);
  const [taken, setTaken] = useState({ data, activeSelect });
  if (taken.data !== data || taken.activeSelect !== activeSelect) {
    setTaken({ data, activeSelect });
    setBean(createBean());
    if (!data[openKey]) setOpenKey('');
  }

  /** The panel that shows, also while it closes. */
  const [panelKey, setPanelKey] = useState('');
  const [frame, setFrame] = useState({ y: 0, h: 0 });
  const pageHeader = useRef<ViewElement>(null);
  const pageScroll = useRef<ScrollView>(null);
  const offset = useRef({ x: 0, y: 0 });
  const levelTabs = useRef<Record<string, number>>({});
  const styles = useStyles(defaultStyles, props.styles);
  const { height } = useWindowDimensions();

  const close = () => setOpenKey('');
  const choose = (key: string, choice: TabChoice) => {
    const next = bean.updateActive(key, choice);
    setBean(next);
    close();
    props.onSelect?.(next.result({ key, choice }));
  };
  const reset = (key: string) => {
    if (props.resetType === 'default') setBean(bean.resetTargetTabActiveToDefault(key));
    props.onReset?.({ activeFilterKey: key });
  };
  const latest = useRef({ choose, reset });
  latest.current = { choose, reset };

  const openCalendar = async (key: string, { minDate, maxDate, dateType, maxRange }: DateFilterData) => {
    const days = await popupCalendarList({
      minDate,
      maxDate,
      maxRange,
      chooseType: dateType,
      days: bean.getActiveSelect(key) as string[] | undefined,
      onReset: () => latest.current.reset(key),
    });
    if (days) latest.current.choose(key, [...days]);
    else close();
  };

  const press = async (key: string) => {
    const tab = bean.data[key];
    const isToggle = tab.type === 'select_filter';
    if (openKey === key || (openKey && isToggle)) {
      close();
    } else if (isToggle) {
      const active = bean.getActiveSelect(key) as SelectChoice | undefined;
      props.onChange?.();
      choose(key, new SelectFilterBean({ data: tab.data, active }).next);
    } else {
      if (tab.type === 'date_filter') openCalendar(key, tab.data);
      else {
        if (isDrop) setFrame(await frameOf(pageHeader.current));
        setPanelKey(key);
      }
      setOpenKey(key);
    }
  };
  const [takeTap] = useState(() => throttle((act: () => void) => act(), rules.tapPause));

  if (bean.isEmpty && !rules.keepsPlace) return null;
  const header = {
    type: headerType,
    data: bean.headerStatus(openKey),
    itemStyle: props.headerItemStyle,
    renderHeaderItemsStyle: props.renderHeaderItemsStyle,
    onItemPress: (_entry, key) => takeTap(() => press(key)),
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
              // A bar far down the page still gets a panel that can be used.
              style={{ maxHeight: clamp(rules.panelHeight(height, top), 240, height - top) }}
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
});

export const Filter = Object.assign(FilterBar, {
  /** What a bar with these tabs would report before the user has chosen anything. */
  getDefaultActive: (data: FilterData = noTabs) => new FilterBean({ data }).result(),
});
