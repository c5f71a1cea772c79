import { createRef, type ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { type PopupHandle, popupCenter } from '#/common-components/popups';
import { deviceWidth } from '#/common-components/sales/palette';
import { StaticIcon } from '#/common-components/sales/StaticIcon';

/** Shows a card in the middle of the page, until a button on it, its cross or the back key closes it. */
export function popupCard(title: string, content: (close: () => void) => ReactNode) {
  const popup = createRef<PopupHandle>();
  const close = () => popup.current?.onClose();
  popupCenter({
    ref: popup,
    isBackRemove: true,
    animationType: 'fade',
    maskClosable: false,
    content: (
      <View style={styles.card}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={12}
          style={styles.close}
          onPress={close}
        >
          <StaticIcon icon="icon/glad_close" size={16} />
        </TouchableOpacity>
        <Text style={styles.title}>{title}</Text>
        {content(close)}
      </View>
    ),
  });
}

const styles = StyleSheet.create({
  card: {
    width: deviceWidth - 64,
    alignSelf: 'center',
    gap: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  close: { position: 'absolute', top: 12, right: 12, zIndex: 1 },
  title: { marginTop: 8, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: '#333333' },
});
