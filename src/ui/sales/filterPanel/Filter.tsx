import { type Ref, useImperativeHandle, useRef } from 'react';
import type { ScrollView as ScrollElement, StyleProp } from 'react-native';
import { type ChoiceRule, chosenAfterPress, withChoice } from '#/platform/choice';
import { CStyleSheet, ScrollView, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import type { ViewStyle } from '../../common/theme/resolve';
import { Section, type SectionProps } from './options';
import type { ChosenOptions, OptionGroup } from './types';

export interface FilterHandle {
  /** Brings a group to the top. */
  scrollToIndex(index: number): void;
}

export interface FilterProps extends Pick<SectionProps, 'column' | 'renderHeader'> {
  ref?: Ref<FilterHandle>;
  selectList?: readonly OptionGroup[];
  activeSelect?: ChosenOptions;
  onValueChanged: (chosen: ChosenOptions) => void;
  /** Without it, any number of a group can be chosen. */
  rule?: ChoiceRule<number>;
  /** A choice in one of these groups clears the others. */
  mutexKeys?: readonly string[];
  /** Leaves the scrolling to what lies around it. */
  flat?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The options of several groups, one group under the other. */
export function Filter({ selectList = [], activeSelect = {}, mutexKeys = [], flat, ...props }: FilterProps) {
  const list = useRef<ScrollElement>(null);
  const tops = useRef<number[]>([]);
  useImperativeHandle(props.ref, () => ({
    scrollToIndex: index => list.current?.scrollTo({ y: tops.current[index] }),
  }));

  const press = (key: string, index: number) => {
    const chosen = chosenAfterPress(activeSelect[key] ?? [], index, props.rule);
    if (!chosen) return;
    const excluded = mutexKeys.includes(key) ? mutexKeys : [];
    props.onValueChanged(withChoice(activeSelect, key, chosen, excluded));
  };
  const groups = selectList.map((group, place) => (
    <View
      key={group.key}
      onLayout={({ nativeEvent }) => {
        tops.current[place] = nativeEvent.layout.y;
      }}
    >
      <Section
        item={group}
        activeList={activeSelect}
        column={props.column}
        renderHeader={props.renderHeader}
        style={styles.section}
        onPress={press}
      />
    </View>
  ));
  if (flat) return <View style={[styles.ground, props.style]}>{groups}</View>;
  return (
    <ScrollView ref={list} style={[styles.ground, props.style]}>
      {groups}
    </ScrollView>
  );
}

const styles = CStyleSheet.create({
  ground: { backgroundColor: colors.white },
  section: { paddingHorizontal: 12, paddingTop: 12, paddingBottom: 10 },
});
