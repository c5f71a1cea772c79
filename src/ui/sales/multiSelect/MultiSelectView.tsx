import { useDraft } from '#/ui/base/core/useDraft';
import { CStyleSheet, ScrollView, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { DarkMainOption, DarkOption } from '../filterPanel/darkOptions';
import { LeftOption, RightOption } from '../filterPanel/options';
import { TouchTick } from '../TouchTick';

interface SelectItem {
  name: string;
  menu?: { name: string }[];
}

export interface MultiSelectViewProps {
  look?: 'dark' | 'light';
  selectList?: readonly SelectItem[];
  /** The places of the main item and of its sub item. */
  activeSelect: readonly number[];
  onSelect?: (main: number, sub: number) => void;
}

/** Main items, and the sub items of the opened one: a tap on these chooses the pair. */
export function MultiSelectView({
  look = 'dark',
  selectList = [],
  activeSelect,
  onSelect,
}: MultiSelectViewProps) {
  const [main, sub] = activeSelect;
  const [open, setOpen] = useDraft(main ?? 0, main);
  const { Left, Right, ground, left, right } = looks[look];
  const tick = (side: 'left' | 'right', index: number, itemName: string) => ({
    tickModule: `multiselect.${side}`,
    tickParam: { ...(side === 'right' && { leftKey: open }), itemKey: index, itemIndex: index, itemName },
  });
  return (
    <View style={[styles.columns, ground]}>
      <ScrollView style={[styles.main, left]}>
        {selectList.map(({ name }, index) => (
          <TouchTick key={name} {...tick('left', index, name)} onPress={() => setOpen(index)}>
            <Left text={name} selected={index === open} />
          </TouchTick>
        ))}
      </ScrollView>
      <View style={[styles.sub, right]}>
        {selectList[open]?.menu?.map(({ name }, index) => (
          <TouchTick key={name} {...tick('right', index, name)} onPress={() => onSelect?.(open, index)}>
            <Right text={name} selected={open === main && index === sub} />
          </TouchTick>
        ))}
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  main: { flexGrow: 0, flexShrink: 0, width: '56%' },
  sub: { flex: 1 },
  dark: { backgroundColor: colors.slate, borderTopWidth: 1, borderColor: '#4D4A5D' },
  darkSub: { borderLeftWidth: 1, borderColor: '#4D4A5D' },
  grey: { backgroundColor: colors.ground },
  white: { backgroundColor: colors.white },
});

const looks = {
  dark: {
    Left: DarkMainOption,
    Right: DarkOption,
    ground: styles.dark,
    left: undefined,
    right: styles.darkSub,
  },
  light: {
    Left: LeftOption,
    Right: RightOption,
    ground: styles.white,
    left: styles.grey,
    right: styles.white,
  },
};
