import type { ComponentType } from 'react';
import type { StyleProp } from 'react-native';
import { withChoice } from '#/platform/choice';
import { CommonIcon } from '../../icons/CommonIcon';
import { CStyleSheet, Text, View } from '../../primitives';
import type { ViewStyle } from '../../theme/resolve';
import { useFilterContext } from '../filterContext';
import { LevelOneBean } from '../model/levelBeans';
import type { CategoryChoice, FilterCategory, FilterMenuItem, LevelOneChoice } from '../model/types';
import { CheckGrid } from '../panels/CheckGrid';
import { type CategoryProps, DragCategory, StepCategory } from './RangeCategories';
import { SortCategory } from './SortCategory';

function BaseCategory({ data, activeSelect, onChange }: CategoryProps<FilterMenuItem[]>) {
  const { config } = useFilterContext();
  const { columns = 3 } = config?.checkBox ?? {};
  if (!data.menu) return null;
  return (
    <CheckGrid
      flat
      menu={data.menu}
      chosen={activeSelect}
      multi={data.multi}
      required={data.required}
      columns={columns}
      gap={columns <= 4 ? 8 : undefined}
      onChange={onChange}
    />
  );
}

/** Days are only restored, never chosen here. */
const controls = {
  default: BaseCategory,
  step: StepCategory,
  drag: DragCategory,
  sort: SortCategory,
} as unknown as Record<string, ComponentType<CategoryProps<CategoryChoice>> | undefined>;

/** A question with the control that answers it. */
export function AllCategory(props: CategoryProps<CategoryChoice> & { style?: StyleProp<ViewStyle> }) {
  const { label, multi, type = 'default' } = props.data;
  const Control = controls[type];
  return (
    <View style={[type !== 'sort' && styles.category, props.style]}>
      {label ? (
        <View style={styles.title}>
          <Text style={styles.label}>{multi ? `${label}(多选)` : label}</Text>
          <CommonIcon name="ic_notice" size={7} color="$warning_color" />
        </View>
      ) : null}
      {Control && <Control data={props.data} activeSelect={props.activeSelect} onChange={props.onChange} />}
    </View>
  );
}

interface LevelOneViewProps {
  data: readonly FilterCategory[];
  activeSelect?: LevelOneChoice;
  onChange: (choice: LevelOneChoice) => void;
}

/** A list of questions, some of which may exclude each other. */
export function LevelOneView({ data, activeSelect, onChange }: LevelOneViewProps) {
  const { data: categories, active } = new LevelOneBean({ data, active: activeSelect });
  const rivalsOf = ({ key, mutexKey }: FilterCategory) =>
    mutexKey
      ? categories.filter(other => other.mutexKey === mutexKey && other.key !== key).map(other => other.key)
      : [];
  return categories.map(category => (
    <AllCategory
      key={category.key}
      data={category}
      activeSelect={active[category.key]}
      onChange={choice => onChange(withChoice(active, category.key, choice, rivalsOf(category)))}
    />
  ));
}

const styles = CStyleSheet.create({
  category: { paddingBottom: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12, paddingBottom: 8 },
  label: { fontSize: '$font_size_hint', color: '$text_color_secondary' },
});
