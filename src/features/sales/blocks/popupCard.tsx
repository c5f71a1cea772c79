import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { popupCenter } from '#/ui/common/popups/PopupSimpleView';
import { textOrElement } from '#/ui/common/primitives/textOrElement';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { Button } from '#/ui/sales/Button';
import { IconButton } from '#/ui/sales/IconButton';

/**
 * Shows a card in the middle of the page, until a button on it, its cross or the back key closes it; with `maskClosable`
 * also a press beside it.
 */
export const popupCard = (
  title: string,
  content: (close: () => void) => ReactNode,
  { maskClosable = false } = {},
) =>
  popupCenter({
    animationType: 'fade',
    maskClosable,
    boxPointerEvents: 'box-none',
    content: close => (
      <View style={styles.card}>
        <IconButton
          label="关闭"
          icon="icon/close_gray"
          size={16}
          style={styles.close}
          onPress={() => close()}
        />
        <Text style={styles.title}>{title}</Text>
        {content(() => close())}
      </View>
    ),
  });

/** Tells what the figures of a page mean: a text, or an element that keeps its own style. */
export const explainData = (explanation: ReactNode) =>
  popupCard('数据说明', close => (
    <>
      {textOrElement(explanation, styles.explanation)}
      <Button type="primary" onPress={close}>
        知道了
      </Button>
    </>
  ));

const styles = StyleSheet.create({
  card: {
    width: deviceWidth - 64,
    alignSelf: 'center',
    gap: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  close: { position: 'absolute', top: 12, right: 12, zIndex: 1 },
  title: { marginTop: 8, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  explanation: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
