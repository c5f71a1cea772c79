/*
 * Tells the radios below a group which name is active and how their marks look. `RadioGroup` fills
 * in the defaults and puts them in a context; `useRadioInject` reads it and compares names, and a
 * press travels back through `onChange` to the owner of `value`.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { MarkSide, MarkType } from './Choice';

interface Group {
  activeName: unknown;
  iconType: MarkType;
  iconSize: number;
  position: MarkSide;
  onChange: (name: unknown) => void;
}

/**
 * Serves a radio with no group around it: it gets no mark type and no side, and a press changes
 * nothing here.
 */
const GroupContext = createContext<Group>({
  activeName: '',
  iconType: '',
  iconSize: 16,
  position: '',
  onChange() {},
});

export const RadioProvider = ({ children, ...group }: Group & { children?: ReactNode }) => (
  <GroupContext.Provider value={group}>{children}</GroupContext.Provider>
);

/** What a radio needs of the group around it. */
export function useRadioInject(name: unknown) {
  // Names are compared with `===`, so an object used as a name must be the same object in the
  // group and the radio.
  const { activeName, iconType, iconSize, position, onChange } = useContext(GroupContext);
  return {
    active: activeName === name,
    setActive: onChange,
    injectIconSize: iconSize,
    injectIconType: iconType,
    injectPosition: position,
  };
}

interface RadioGroupProps<Name> {
  /** The name of the active radio. Its owner keeps it. */
  value?: Name;
  onChange?: (name: Name) => void;
  iconSize?: number;
  iconType?: MarkType;
  position?: MarkSide;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function RadioGroup<Name>(props: RadioGroupProps<Name>) {
  return (
    <RadioProvider
      activeName={props.value}
      iconType={props.iconType ?? 'check_fill'}
      iconSize={props.iconSize ?? 16}
      position={props.position ?? 'left'}
      onChange={name => props.onChange?.(name as Name)}
    >
      <View style={props.style}>{props.children}</View>
    </RadioProvider>
  );
}
