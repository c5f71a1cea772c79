import type { ComponentType, ReactNode } from 'react';
import { CStyleSheet, TouchableWithoutFeedback, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { topHeight } from '../../common/theme/palette';
import { FadingScreen } from '../FadingScreen';
import { FilterPanel, type FilterPanelProps } from '../filterPanel/FilterPanel';
import { GroupPanel, type GroupPanelProps } from '../filterPanel/GroupPanel';
import { OptionChips, type OptionChipsProps } from '../filterPanel/OptionChips';
import { MultiSelectView, type MultiSelectViewProps } from '../multiSelect/MultiSelectView';
import { DropFilter, type DropFilterProps } from './DropFilter';
import { MultiModuleFilter, type MultiModuleFilterProps } from './MultiModuleFilter';

/** What is shown, with the properties that go to it. */
export type FilterBody =
  | ({ type: 'dropFilter' } & DropFilterProps)
  | ({ type: 'multiColumnFilter' } & FilterPanelProps)
  | ({ type: 'multiModuleFilter' } & MultiModuleFilterProps)
  | ({ type: 'chips' } & OptionChipsProps)
  | ({ type: 'groups' } & GroupPanelProps)
  | ({ type: 'sort' } & MultiSelectViewProps)
  | { type?: undefined };

const bodies: Record<string, ComponentType<never> | undefined> = {
  dropFilter: DropFilter,
  multiColumnFilter: FilterPanel,
  multiModuleFilter: MultiModuleFilter,
  chips: OptionChips,
  groups: GroupPanel,
  sort: MultiSelectView,
};

type FilterModalProps = FilterBody & {
  showModal: boolean;
  /** Room above the header, below the status bar. */
  top?: number;
  onClose?: () => void;
  /** "重置" was pressed; the choice still has to be confirmed. */
  onReset?: () => void;
  /** As a rule the menu bar again. */
  headerComponent?: ReactNode;
};

/** The open filter menu over the whole window. */
export function FilterModal({
  showModal,
  type,
  top = 0,
  onClose,
  headerComponent,
  ...body
}: FilterModalProps) {
  const Content = bodies[type ?? ''] as ComponentType<object> | undefined;
  return (
    <FadingScreen visible={showModal} onClose={onClose}>
      {/* The page's own header stays in sight. */}
      <TouchableWithoutFeedback onPress={onClose}>
        <View style={{ height: topHeight + top }} />
      </TouchableWithoutFeedback>
      {headerComponent}
      <View style={styles.menu}>{Content && <Content key={type} {...body} />}</View>
      {(type === 'sort' || type === 'groups') && (
        <TouchableWithoutFeedback onPress={onClose}>
          <View style={styles.dimmed} />
        </TouchableWithoutFeedback>
      )}
    </FadingScreen>
  );
}

const styles = CStyleSheet.create({
  menu: { flex: 1, backgroundColor: colors.white },
  dimmed: { height: 132, backgroundColor: '#00000080' },
});
