import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { CStyleSheet, ScrollView, Text, TouchableHighlight, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { topHeight } from '../../common/theme/palette';
import { FadingScreen } from '../FadingScreen';

export interface InfoPopupHandle {
  open: () => void;
  close: () => void;
}

interface InfoPopupProps {
  title?: string;
  renderChild?: () => ReactNode;
  /** A second button. The popup stays open: the page closes it before it goes on. */
  rightLink?: { text: string; goPage: () => void };
  /** Hands over the handle, once. */
  onRef: (handle: InfoPopupHandle) => void;
}

/** How far the box stands above the middle of the window. */
const RAISED = 100;

/** Explains something. */
export function InfoPopup({ title, renderChild, rightLink, ...props }: InfoPopupProps) {
  const [visible, setVisible] = useState(false);
  const { height } = useWindowDimensions();
  const close = () => setVisible(false);
  const onRef = useRef(props.onRef);
  useEffect(() => onRef.current({ open: () => setVisible(true), close: () => setVisible(false) }), []);

  return (
    <FadingScreen visible={visible} onClose={close}>
      <View style={styles.screen}>
        <View style={[styles.box, { maxHeight: height - 2 * (RAISED + topHeight) }]}>
          <Text style={styles.title}>{title}</Text>
          <ScrollView style={styles.content} contentContainerStyle={styles.padded}>
            {renderChild?.()}
          </ScrollView>
          <View style={styles.buttons}>
            <PopupButton text="知道了" onPress={close} />
            {rightLink && <PopupButton text={rightLink.text} onPress={rightLink.goPage} />}
          </View>
        </View>
      </View>
    </FadingScreen>
  );
}

const PopupButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableHighlight
    accessibilityRole="button"
    underlayColor="#EFEFEF"
    style={styles.button}
    onPress={onPress}
  >
    <Text style={styles.buttonText}>{text}</Text>
  </TouchableHighlight>
);

const styles = CStyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 2 * RAISED,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: { width: 270, paddingTop: 24, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.white },
  title: { marginBottom: 10, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  content: { flexGrow: 0, flexShrink: 1 },
  padded: { paddingHorizontal: 16, paddingBottom: 16 },
  buttons: { flexDirection: 'row' },
  button: {
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderColor: colors.silver,
  },
  buttonText: { fontSize: 16, fontWeight: 'bold', color: colors.blue },
});
