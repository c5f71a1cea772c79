/*
 * Keeps the list of open places and gives each panel its state and its press handler. A press on a
 * header comes back through the injected `onChange` to `toggle`, which works out the next list,
 * stores it and reports it.
 */
import { Children, cloneElement, isValidElement, type ReactNode, useState } from 'react';
import { LayoutAnimation, type StyleProp, View, type ViewStyle } from 'react-native';
import { Panel, type PanelProps } from './Panel';

const { easeInEaseOut } = LayoutAnimation.Types;
const fade = { type: easeInEaseOut, property: LayoutAnimation.Properties.opacity };
const folding = { duration: 200, create: fade, update: { type: easeInEaseOut }, delete: fade };

interface CollapseProps {
  /** The places of the panels that are open at first. */
  activeKeys?: readonly number[];
  /** Opening a panel closes the others. */
  accordion?: boolean;
  /** Told the places of the open panels after every press. */
  onChange?: (open: number[]) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Panels that fold. */
export function Collapse({ activeKeys = [], accordion = false, onChange, style, children }: CollapseProps) {
  // `activeKeys` is read at the first render; later changes to it do not open or close anything.
  const [open, setOpen] = useState([...activeKeys]);
  const toggle = (place: number) => {
    // With `accordion` and [0] open, pressing 2 gives [2]; without it, [0, 2].
    const others = accordion ? [] : open;
    const next = open.includes(place) ? open.filter(other => other !== place) : [...others, place];
    // The animation applies to the next layout, so it is set up before the state changes.
    LayoutAnimation.configureNext(folding);
    setOpen(next);
    onChange?.(next);
  };
  return (
    <View style={style}>
      {Children.map(
        children,
        (panel, place) =>
          isValidElement<PanelProps>(panel) && (
            <View>
              {cloneElement(panel, { isActive: open.includes(place), onChange: () => toggle(place) })}
            </View>
          ),
      )}
    </View>
  );
}

Collapse.Panel = Panel;
