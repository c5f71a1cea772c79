/*
 * Lays out groups of questions in three ways: stacked, under tabs, or beside a menu. All of them
 * draw a group with the same item and share one choice object, keyed by group, which the parent
 * owns. A change copies that object, replaces the entry of one group and goes up through onChange,
 * so the other groups keep their answers. State here is only the position in the view: the open
 * tab or marked menu entry and, for the menu, the measured tops of the groups that tie scrolling
 * and menu together.
 */
import { useRef, useState } from 'react';
import type { ScrollView as ScrollElement } from 'react-native';
import { CommonIcon } from '../../icons/CommonIcon';
import { CStyleSheet, ScrollView, Text, TouchableOpacity, View } from '../../primitives';
import { UnderlineTabs } from '../../tabs/UnderlineTabs';
import { useFilterContext } from '../filterContext';
import type { GroupChoice, LevelGroup, LevelTwoChoice } from '../model/types';
import { PanelScroll, panelStyles } from '../panels/panel';
import { LeftMenu } from '../panels/rows';
import { LevelOneView } from './AllCategory';

/**
 * The key is required because it is both the React key and the place of the group in the choice.
 */
type Group = LevelGroup & { key: string };

interface DisplayProps {
  data: readonly Group[];
  activeSelect: LevelTwoChoice;
  onChange: (choice: LevelTwoChoice) => void;
}

interface LevelOneItemProps {
  data: Group;
  activeSelect: LevelTwoChoice;
  /** Also unfolds the group. */
  hideTitle?: boolean;
  onChange: (choice: LevelTwoChoice) => void;
}

/** A group of questions under its title. */
function LevelOneItem({ data, activeSelect, hideTitle, onChange }: LevelOneItemProps) {
  // A group without an entry counts as unfolded and unanswered; its first change creates the
  // entry.
  const choice: GroupChoice = activeSelect[data.key] ?? { active: {} };
  // Merges on two levels, so folding keeps the answers and answering keeps the fold. With { g: {
  // active: x }, h: y }, change({ isFold: true }) in g gives { g: { active: x, isFold: true }, h:
  // y }.
  const change = (changed: Partial<GroupChoice>) =>
    onChange({ ...activeSelect, [data.key]: { ...choice, ...changed } });
  // Folding unmounts the questions. Their answers survive because they live in activeSelect, but
  // state inside the questions is lost.
  return (
    <>
      {!hideTitle && (
        <View style={styles.titleRow}>
          <Text style={styles.title}>{data.label}</Text>
          {data.canFold && (
            <TouchableOpacity
              role="button"
              aria-label={choice.isFold ? '展开' : '收起'}
              hitSlop={20}
              onPress={() => change({ isFold: !choice.isFold })}
            >
              <CommonIcon name={choice.isFold ? 'ic_spread' : 'ic_fold'} size={8} color="$text_color_hint" />
            </TouchableOpacity>
          )}
        </View>
      )}
      {(hideTitle || !choice.isFold) && (
        <LevelOneView
          data={data.category}
          activeSelect={choice.active}
          onChange={active => change({ active })}
        />
      )}
    </>
  );
}

/** One below the other. */
export function FlatLevelTwo({ data, ...choice }: DisplayProps) {
  // Each item gets the choice of all groups, not just its own, because it has to pass the whole
  // object back to onChange.
  return (
    <PanelScroll contentContainerStyle={styles.flat}>
      {data.map(group => (
        <View key={group.key}>
          <LevelOneItem data={group} {...choice} />
        </View>
      ))}
    </PanelScroll>
  );
}

/** One at a time, under tabs. */
export function TabLevelTwo({ data, ...choice }: DisplayProps) {
  const { localConfig } = useFilterContext();
  // localConfig is read for the first render only; afterwards the index goes the other way, from
  // the tab handler to localConfig.
  const [index, setIndex] = useState(localConfig?.activeLLevelTwoTabIndex ?? 0);
  // The index may point past the end when there are fewer groups than before: index 3 with 2
  // groups shows the first. Without groups this is undefined, the active tab is -1 and no item is
  // drawn.
  const group = data[index] ?? data[0];
  // The key on the item makes React mount a new one for each tab, so state inside the questions of
  // one group doesn't carry over to the next.
  return (
    <>
      <UnderlineTabs
        tabs={data.map(({ label = '' }) => label)}
        activeTab={data.indexOf(group)}
        onTabChangeAnimationEnd={(_tab, next) => {
          // The state redraws the group here; the call after it tells localConfig of the same
          // index.
          setIndex(next);
          localConfig?.changeLevelTwoActiveTabIndex(next);
        }}
      />
      <PanelScroll contentContainerStyle={styles.tab}>
        {group && <LevelOneItem key={group.key} data={group} {...choice} hideTitle />}
      </PanelScroll>
    </>
  );
}

/** One below the other, beside a menu that leads to each. */
export function NavigateLevelTwo({ data, ...choice }: DisplayProps) {
  // Place of the marked menu entry, set by a press or by dragging the list.
  const [index, setIndex] = useState(0);
  const list = useRef<ScrollElement>(null);
  /** Where the groups begin. */
  const tops = useRef<number[]>([]);
  // A ref, because the scroll handler needs the current value and a change needs no redraw. It is
  // false during a scroll started from the menu, which therefore doesn't move the mark through the
  // groups on the way.
  const isDragged = useRef(false);

  // Marks the last group that begins at or above the offset: with tops 0, 300 and 700 an offset of
  // 450 marks place 1. An offset above the first top finds -1, which becomes 0.
  const follow = (offset: number) => {
    if (isDragged.current)
      setIndex(
        Math.max(
          tops.current.findLastIndex(top => top <= offset),
          0,
        ),
      );
  };
  return (
    <View style={styles.navigate}>
      <ScrollView style={styles.menu}>
        {data.map(({ key, label }, place) => (
          <LeftMenu
            key={key}
            label={label}
            maxLength={4}
            isCur={place === index}
            onPress={() => {
              // The mark is set here, since the scrolling that follows is no drag and follow
              // ignores it.
              setIndex(place);
              list.current?.scrollTo({ y: tops.current[place] });
            }}
          />
        ))}
      </ScrollView>
      <PanelScroll
        ref={list}
        style={styles.groups}
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          isDragged.current = true;
        }}
        onScrollEndDrag={() => {
          isDragged.current = false;
        }}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      >
        {data.map((group, place) => (
          <View
            key={group.key}
            style={styles.group}
            onLayout={({ nativeEvent }) => {
              // Runs again when the layout changes, for instance when a group above is folded, so
              // the tops keep matching the scroll offset.
              tops.current[place] = nativeEvent.layout.y;
            }}
          >
            <LevelOneItem data={group} {...choice} />
          </View>
        ))}
      </PanelScroll>
    </View>
  );
}

/**
 * In navigate the shared scroll style is spread first, so the entries after it win. The menu keeps
 * its width of 92 and the groups take the rest.
 */
const styles = CStyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingBottom: 12,
  },
  title: { flexShrink: 1, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  flat: { paddingTop: 16, gap: 8 },
  tab: { paddingTop: 12 },
  navigate: { ...panelStyles.scroll, flexDirection: 'row', backgroundColor: '$page_bg_color' },
  menu: { flexGrow: 0, flexShrink: 0, width: 92 },
  groups: { flexGrow: 1, flexBasis: 0, backgroundColor: '$container_bg_color' },
  group: { paddingTop: 16 },
});
