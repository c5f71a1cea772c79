import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import type { Placement } from '#/ui/base/core/anchored';
import { Popover } from '#/ui/base/Popover/Popover';
import { CStyleSheet, ScrollView, Text, TouchableHighlight } from '../../common/primitives';
import { colors } from '../../common/theme/colors';

export interface PopoverOption<Value extends string | number> {
  value: Value;
  title: string;
}

interface PopoverMenuProps<Value extends string | number> {
  dataList: readonly PopoverOption<Value>[];
  onSelect: (value: Value) => void;
  /** Where it opens, if there is room. */
  placement?: Placement;
  /** What is tapped to open the menu. */
  children: ReactNode;
}

const GROUND = '#454257';

/** A small dark menu beside its trigger. */
export const PopoverMenu = <Value extends string | number>(props: PopoverMenuProps<Value>) => (
  <Popover
    placement={props.placement ?? 'left'}
    color={GROUND}
    overlay={<Options dataList={props.dataList} onSelect={props.onSelect} />}
  >
    {props.children}
  </Popover>
);

interface OptionsProps<Value extends string | number>
  extends Pick<PopoverMenuProps<Value>, 'dataList' | 'onSelect'> {
  /** Closes the popover, which gives it. */
  onPress?: () => void;
}

function Options<Value extends string | number>({ dataList, onSelect, onPress: close }: OptionsProps<Value>) {
  const { height } = useWindowDimensions();
  return (
    <ScrollView style={{ maxHeight: height / 2 }}>
      {dataList.map(({ value, title }) => (
        <TouchableHighlight
          key={value}
          accessibilityRole="button"
          activeOpacity={1}
          underlayColor={colors.lightGrey}
          style={styles.option}
          onPress={() => {
            onSelect(value);
            close?.();
          }}
        >
          <Text style={styles.text}>{title}</Text>
        </TouchableHighlight>
      ))}
    </ScrollView>
  );
}

const styles = CStyleSheet.create({
  option: { paddingVertical: 14, paddingHorizontal: 30, backgroundColor: GROUND },
  text: { fontSize: 14, color: colors.white },
});
