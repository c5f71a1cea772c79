import { createContext, type ReactNode, type Ref, useContext, useState } from 'react';
import type { ScrollView as ScrollElement, ScrollViewProps, StyleProp } from 'react-native';
import { useDraft } from '#/ui/base/core/useDraft';
import { ConfirmBtns } from '../../ConfirmBtns';
import { CStyleSheet, ScrollView, View } from '../../primitives';
import type { ViewStyle } from '../../theme/resolve';
import type { LevelDisplay } from '../model/types';

/** What the filter bar hands to the panel of the open tab. */
export interface FilterPanelProps<Data, Choice> {
  data: Data;
  activeSelect?: Choice;
  /** With the greatest height. */
  style?: StyleProp<ViewStyle>;
  displayType?: LevelDisplay;
  onConfirmPress: (choice: Choice) => void;
  onReset?: () => void;
  /** Told of each change before the confirmation. */
  onChange?: () => void;
}

/** The choice that an open panel shows, and what goes to its `PanelFrame`. `none` is shown after a reset. */
export function useChoice<Choice>(props: FilterPanelProps<unknown, Choice>, start: Choice, none: Choice) {
  const [choice, setChoice] = useDraft(start, props.activeSelect);
  const frame = {
    style: props.style,
    onConfirm: () => props.onConfirmPress(choice),
    onReset() {
      setChoice(none);
      props.onReset?.();
    },
  };
  const change = (next: Choice) => {
    setChoice(next);
    props.onChange?.();
  };
  return { choice, setChoice, change, frame };
}

interface PanelFrameProps {
  style?: StyleProp<ViewStyle>;
  onConfirm: () => void;
  onReset: () => void;
  children: ReactNode;
}

/** A panel over the buttons that confirm its choice or clear it. */
export function PanelFrame({ style, onConfirm, onReset, children }: PanelFrameProps) {
  return (
    <View style={[panelStyles.panel, style]}>
      {children}
      <ConfirmBtns onItemPress={kind => (kind === 'confirm' ? onConfirm() : onReset())} />
    </View>
  );
}

const ScrollHold = createContext<(isHeld: boolean) => void>(() => {});

/** Keeps a panel still while a finger moves something in it: an iPhone would scroll it as well. */
export const useScrollHold = () => useContext(ScrollHold);

/** As high as what it holds, as far as there is room. */
export function PanelScroll(props: Omit<ScrollViewProps, 'scrollEnabled'> & { ref?: Ref<ScrollElement> }) {
  const [isHeld, hold] = useState(false);
  return (
    <ScrollHold value={hold}>
      <ScrollView {...props} scrollEnabled={!isHeld} style={[panelStyles.scroll, props.style]} />
    </ScrollHold>
  );
}

export const panelStyles = CStyleSheet.create({
  panel: { flexShrink: 1, backgroundColor: '$container_bg_color' },
  scroll: { flexGrow: 0, flexShrink: 1 },
});
