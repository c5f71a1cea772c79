import { createContext, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useStyleNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

interface MenuEntry {
  key: string;
  /** Opens the menu or closes it. */
  toggle: (open: boolean) => void;
}

interface DropMenus {
  /** Each menu adds itself when it is mounted. */
  menus: MenuEntry[];
  /** A menu calls it with its key when it opens; all others close. */
  onShow: (key: string) => void;
}

export const DropMenuContext = createContext<DropMenus>({ menus: [], onShow: () => {} });

const createStyles = () => ({ wrapper: { flex: 1, flexDirection: 'row' } satisfies ViewStyle });

function createMenus(): DropMenus {
  const menus: MenuEntry[] = [];
  const onShow = (shown: string) => {
    for (const { key, toggle } of menus) if (key !== shown) toggle(false);
  };
  return { menus, onShow };
}

interface DropdownMenuProps {
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  children?: ReactNode;
}

/** A bar of menus, of which one is open at a time. */
export function DropdownMenu({ style, styles, children }: DropdownMenuProps) {
  const { wrapper } = useStyleNew(createStyles, styles);
  const [menus] = useState(createMenus);
  return (
    <View style={[wrapper, style]}>
      <DropMenuContext.Provider value={menus}>{children}</DropMenuContext.Provider>
    </View>
  );
}
