import type { ReactNode } from 'react';
import { Grid } from '../../common/layout/Grid';
import { CStyleSheet, Text, View, type ViewProps } from '../../common/primitives';
import { textOrElement } from '../../common/primitives/textOrElement';
import { colors } from '../../common/theme/colors';
import { StaticIcon } from '../StaticIcon';
import type { ChosenOptions, OptionGroup } from './types';

interface OptionProps extends Omit<ViewProps, 'children'> {
  /** A text or an element. */
  text: ReactNode;
  selected?: boolean;
}

const optionText = (text: ReactNode, selected = false) =>
  textOrElement(text, [styles.text, selected && styles.selectedText], 1);

/** A row at the left of two lists. */
export function LeftOption({
  text,
  selected,
  redPoint,
  style,
  ...props
}: OptionProps & { redPoint?: boolean }) {
  return (
    <View {...props} style={[styles.row, styles.left, selected && styles.white, style]}>
      <View style={[styles.mark, selected && styles.selectedMark]}>
        {redPoint && <View style={styles.dot} />}
      </View>
      {optionText(text, selected)}
    </View>
  );
}

/** A row at the right of two lists. */
export function RightOption({
  text,
  selected,
  showUnselect,
  style,
  ...props
}: OptionProps & { showUnselect?: boolean }) {
  return (
    <View {...props} style={[styles.row, styles.white, style]}>
      <View style={styles.rest}>{optionText(text, selected)}</View>
      {(selected || showUnselect) && (
        <StaticIcon icon={selected ? 'icon/dot_sel' : 'icon/icon_dan'} size={18} />
      )}
    </View>
  );
}

export interface SectionProps extends Omit<ViewProps, 'children'> {
  item: OptionGroup;
  activeList?: ChosenOptions;
  onPress?: (key: string, index: number, group: OptionGroup) => void;
  /** Says that several can be chosen. */
  multi?: boolean;
  column?: number;
  renderHeader?: (group: OptionGroup) => ReactNode;
  renderOption?: (option: { item: OptionGroup; index: number; selected: boolean }) => ReactNode;
}

/** A group's options in rows of equally wide boxes under its title. */
export function Section(props: SectionProps) {
  const {
    item: group,
    activeList = {},
    onPress,
    multi,
    column = 3,
    renderHeader,
    renderOption,
    ...box
  } = props;
  return (
    <View {...box}>
      {renderHeader ? (
        renderHeader(group)
      ) : (
        <Text style={styles.title}>{multi ? `${group.filter_name}（多选）` : group.filter_name}</Text>
      )}
      <Grid
        data={group.menu ?? []}
        columns={column}
        horizontalSpace={8}
        verticalSpace={10}
        style={styles.grid}
        itemStyle={styles.white}
        onPress={(_option, index) => onPress?.(group.key, index, group)}
        renderItem={(option, index) => {
          const selected = activeList[group.key]?.includes(index) ?? false;
          if (renderOption) return renderOption({ item: group, index, selected });
          return (
            <View style={[styles.option, selected && styles.selectedOption]}>
              <Text style={[styles.optionText, selected && styles.selectedOptionText]}>
                {option.filter_name}
              </Text>
            </View>
          );
        }}
      />
    </View>
  );
}

const BLUE = colors.blue;

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 52, paddingRight: 12 },
  left: { backgroundColor: colors.ground },
  white: { backgroundColor: colors.white },
  rest: { flex: 1, paddingLeft: 12 },
  mark: {
    width: 16,
    height: '100%',
    justifyContent: 'center',
    alignItems: 'flex-end',
    paddingRight: 4,
    borderLeftWidth: 3,
    borderColor: 'transparent',
  },
  selectedMark: { borderColor: BLUE },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.vermilion },
  text: { flexShrink: 1, fontSize: 14, color: colors.darkGrey },
  selectedText: { color: BLUE },
  title: { paddingBottom: 10, fontSize: 12, color: colors.grey },
  grid: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: colors.white },
  option: {
    flexGrow: 1,
    minHeight: 30,
    paddingHorizontal: 2,
    paddingVertical: 4,
    borderRadius: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ground,
  },
  selectedOption: { backgroundColor: BLUE },
  optionText: { fontSize: 12, textAlign: 'center', color: colors.ink },
  selectedOptionText: { color: colors.white },
});
