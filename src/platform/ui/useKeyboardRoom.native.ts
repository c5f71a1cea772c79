import { useEffect, useLayoutEffect, useState } from 'react';
import {
  codegenNativeCommands,
  Dimensions,
  Keyboard,
  Platform,
  type ScrollView,
  TextInput,
} from 'react-native';
import { bottomHeight } from '../screen';
import { makesRoom } from './roomOfItsOwn';

/** A view on the phone, of which React Native's types know less. */
interface ShownView {
  parentElement: ShownView | null;
  tagName: string;
  scrollTop: number;
  scrollHeight: number;
  clientHeight: number;
  getBoundingClientRect(): { bottom: number };
}

const commands = codegenNativeCommands<{
  scrollTo(view: ScrollView, x: number, y: number, isAnimated: boolean): void;
}>({ supportedCommands: ['scrollTo'] });

const GAP = 12;

/** A list has become shorter, and the field that is typed into may lie below its end, or under the keyboard. */
function showField(keyboardTop: number) {
  const field = TextInput.State.currentlyFocusedInput() as unknown as ShownView | null;
  let list = field?.parentElement;
  while (list && !(list.tagName.endsWith('ScrollView') && list.scrollHeight > list.clientHeight)) {
    list = list.parentElement;
  }
  if (!field || !list) return;
  const end = Math.min(list.getBoundingClientRect().bottom, keyboardTop);
  const hidden = field.getBoundingClientRect().bottom - end;
  if (hidden > 0) commands.scrollTo(list as unknown as ScrollView, 0, list.scrollTop + hidden + GAP, true);
}

/**
 * How much of the app an iPhone's keyboard takes; the strip below the pages' content may lie under it. Android's host makes
 * the app smaller by itself.
 */
export function useKeyboardRoom() {
  const [room, setRoom] = useState(0);
  useEffect(() => {
    if (Platform.OS !== 'ios') return undefined;
    // Without an animation: pages that slide in with the keyboard would jump.
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) =>
        setRoom(makesRoom() ? 0 : Math.max(0, endCoordinates.height - bottomHeight)),
      ),
      Keyboard.addListener('keyboardWillHide', () => setRoom(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  useLayoutEffect(() => {
    if (room > 0) showField(Dimensions.get('window').height - bottomHeight - room);
  }, [room]);
  return room;
}
