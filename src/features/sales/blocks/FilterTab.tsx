import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { DropDownList } from '#/ui/common/menus/DropDownList';
import { colors } from '#/ui/common/theme/colors';

interface Props<Value> {
  name: string;
  options: readonly { label?: string; key: Value }[];
  value: Value;
  /** Isn't called for what is chosen already. */
  onChoose: (value: Value) => void;
  /** The user wants to see the options. */
  onOpen?: () => void;
}

/** One of the equally wide tabs above a list that open a menu to narrow it down. */
export function FilterTab<Value extends string | number>(props: Props<Value>) {
  const { name, options, value, onChoose, onOpen } = props;
  const [isOpen, setOpen] = useState(false);
  return (
    <DropDownList
      data={options}
      value={value}
      style={styles.tab}
      onItemPress={({ key }) => key !== value && onChoose(key)}
      onShow={() => {
        setOpen(true);
        onOpen?.();
      }}
      onClose={() => setOpen(false)}
    >
      <Text style={styles.name}>{name}</Text>
      <CommonIcon
        name={isOpen ? 'ic_fold' : 'ic_spread'}
        size={8}
        color={isOpen ? colors.blue : colors.lightGrey}
      />
    </DropDownList>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  name: { fontSize: 12, color: colors.ink },
});
