import type { ReactNode, Ref } from 'react';
import type { ColorValue, StyleProp } from 'react-native';
import type { Labelled } from '../labelOf';
import type { TextStyle, ViewStyle } from '../theme/resolve';

export interface TabsHandle {
  currentIndex(): number;
  /** Makes a tab active without telling the page. */
  updateTab(index: number): void;
}

/** What both kinds of tab bar take. */
export interface TabBarProps<Tab extends Labelled> {
  tabs?: readonly Tab[];
  /** Taken at first and whenever the page redraws. Without it the bar alone keeps the active tab. */
  activeTab?: number;
  activeOpacity?: number;
  activeTextColor?: ColorValue;
  inactiveTextColor?: ColorValue;
  backgroundColor?: ColorValue;
  /** Beside the tabs; they don't scroll. */
  left?: ReactNode;
  right?: ReactNode;
  /** Takes the place of a tab's whole content. */
  renderTab?: (tab: Tab, index: number, isActive: boolean) => ReactNode;
  renderTabStyle?: (index: number, tab: Tab, isActive: boolean) => StyleProp<ViewStyle>;
  renderTextStyle?: (
    index: number,
    isActive: boolean,
    activeColor: ColorValue,
    inactiveColor: ColorValue,
  ) => StyleProp<TextStyle>;
  /** Drawn after the label. */
  renderExtra?: (index: number, tab: Tab, isActive: boolean) => ReactNode;
  /** Any tab was pressed, perhaps the active one. */
  onPress?: (tab: Tab, index: number) => void;
  /** Another tab was pressed. */
  onChange?: (tab: Tab, index: number) => void;
  /** The line has arrived under the tab that was pressed. */
  onTabChangeAnimationEnd?: (tab: Tab, index: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TabsHandle>;
}
