/*
 * Opens a Popup from each of its positions and an Overlay, from buttons that hold their own open
 * state. The popups report their stages to a shared list, shown below the buttons, so that the
 * order of the events can be read. The themed Text is imported under another name because Text
 * here is the one of react-native.
 */
import { type ReactNode, useState } from 'react';
import { Text, TextInput, TouchableOpacity, View } from 'react-native';
import type { PopupPosition } from '#/ui/base/core/usePopupLayer';
import { Overlay } from '#/ui/base/popup/Overlay';
import { Popup } from '#/ui/base/popup/Popup';
import { Text as ThemedText } from '#/ui/common/primitives';
import { Sample } from './Sample';

const positions: PopupPosition[] = ['center', 'top', 'bottom', 'left', 'right'];

/**
 * Keeps the open state for one layer and hands it to a render function along with a way to close.
 * That function is also called while closed, so the layer stays in the tree and gets visible as
 * false instead of being unmounted at once.
 */
function Opener({
  name,
  children,
}: {
  name: string;
  children: (open: boolean, close: () => void) => ReactNode;
}) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <TouchableOpacity onPress={() => setOpen(true)}>
        <Text style={{ padding: 8, backgroundColor: '#eee', borderRadius: 4 }}>{name}</Text>
      </TouchableOpacity>
      {children(open, () => setOpen(false))}
    </>
  );
}

export default function Popups() {
  // One text for all five popups: what is typed in one is there again after closing, and in the
  // others.
  const [text, setText] = useState('');
  const [told, setTold] = useState<string[]>([]);
  // Appends through the updater form, so events that arrive before the next render are not lost.
  // The last six are kept: a seventh pushes out the oldest.
  const tell = (event: string) => () => setTold(before => [...before, event].slice(-6));
  return (
    <>
      <Sample name="Popup">
        <View style={{ flexDirection: 'row', gap: 8 }}>
          {positions.map(position => (
            <Opener key={position} name={position}>
              {(open, close) => (
                <Popup
                  visible={open}
                  position={position}
                  onClose={close}
                  onOpen={tell('onOpen')}
                  onOpened={tell('onOpened')}
                  onClosed={tell('onClosed')}
                >
                  <View style={{ backgroundColor: '#fff', padding: 24, gap: 12 }}>
                    <Text>{`从 ${position} 打开`}</Text>
                    <TextInput value={text} onChangeText={setText} placeholder="请输入" />
                    <Text onPress={close}>关闭</Text>
                  </View>
                </Popup>
              )}
            </Opener>
          ))}
        </View>
        <ThemedText testID="told" style={{ color: '$text_color_sub' }}>
          {told.join(' ')}
        </ThemedText>
      </Sample>
      <Sample name="Overlay">
        <Opener name="open">
          {(open, close) => (
            <Overlay isOpen={open} onClose={close}>
              <Text style={{ position: 'absolute', top: 300, left: 120, color: '#fff' }}>点击任意处关闭</Text>
            </Overlay>
          )}
        </Opener>
      </Sample>
    </>
  );
}
