import { type ReactElement, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { TouchableOpacity } from '../core/touchables';
import { Popup } from '../popup/Popup';

/** Callbacks that close the popup before they reach the page. */
type ClosesFirst = <Args extends unknown[]>(report?: (...args: Args) => void) => (...args: Args) => void;

interface PickerOpenerProps {
  /** What the page shows, usually a row with the current choice. */
  children?: ReactNode;
  renderPicker: (closeFirst: ClosesFirst) => ReactElement;
}

/** Opens a picker at the bottom when the page's own element is pressed. Every opening starts anew. */
export function PickerOpener({ children, renderPicker }: PickerOpenerProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const closeFirst: ClosesFirst =
    report =>
    (...args) => {
      close();
      report?.(...args);
    };
  return (
    <View>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.9} onPress={() => setOpen(true)}>
        <View pointerEvents="none">{children}</View>
      </TouchableOpacity>
      <Popup visible={isOpen} position="bottom" onClose={close}>
        {renderPicker(closeFirst)}
      </Popup>
    </View>
  );
}
