import {
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { MarkSide } from './Choice';

interface Group {
  activeNames: readonly unknown[];
  /** Of all boxes that are there; each adds its own. */
  allNames: unknown[];
  iconSize?: number;
  position?: MarkSide;
  toggle: (name: unknown) => void;
}

const GroupContext = createContext<Group>({ activeNames: [], allNames: [], toggle() {} });

/** Takes out the first of the equal names, and tells whether there was one. */
function remove(names: unknown[], name: unknown) {
  const index = names.indexOf(name);
  if (index >= 0) names.splice(index, 1);
  return index >= 0;
}

interface ProviderProps extends Omit<Group, 'toggle'> {
  onChange?: (names: unknown[]) => void;
  children?: ReactNode;
}

export function Provider({ onChange, children, ...group }: ProviderProps) {
  const toggle = (name: unknown) => {
    const names = [...group.activeNames];
    if (!remove(names, name)) names.push(name);
    onChange?.(names);
  };
  return <GroupContext.Provider value={{ ...group, toggle }}>{children}</GroupContext.Provider>;
}

/** What a box needs of the group around it. */
export function useCheckboxInject(name: unknown) {
  const { activeNames, allNames, iconSize, position, toggle } = useContext(GroupContext);
  useEffect(() => {
    if (!name) return;
    allNames.push(name);
    return () => void remove(allNames, name);
  }, [name, allNames]);
  return {
    injectChecked: activeNames.includes(name),
    injectIconSize: iconSize,
    injectPosition: position,
    activeNames,
    toggle: () => toggle(name),
  };
}

export interface CheckboxGroupHandle {
  /** Reports all boxes as checked, or none. */
  toggleAll: (checked: boolean) => void;
}

interface CheckboxGroupProps<Name> {
  /** The names of the checked boxes. Their owner keeps them. */
  value?: readonly Name[];
  onChange?: (names: Name[]) => void;
  iconSize?: number;
  position?: MarkSide;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<CheckboxGroupHandle>;
}

export function CheckboxGroup<Name>({
  value = [],
  style,
  children,
  ref,
  ...props
}: CheckboxGroupProps<Name>) {
  const [allNames] = useState<unknown[]>(() => []);
  const onChange = (names: unknown[]) => props.onChange?.(names as Name[]);
  useImperativeHandle(ref, () => ({ toggleAll: checked => onChange(checked ? [...allNames] : []) }));
  return (
    <Provider {...props} activeNames={value} allNames={allNames} onChange={onChange}>
      <View style={style}>{children}</View>
    </Provider>
  );
}
