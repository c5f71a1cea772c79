import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { popupCenter } from '#/ui/common/popups/PopupSimpleView';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { IconButton } from '#/ui/sales/IconButton';

/** Shows a card in the middle of the page, until a button on it, its cross or the back key closes it. */
export const popupCard = (title: string, content: (close: () => void) => ReactNode) =>
  popupCenter({
    animationType: 'fade',
    maskClosable: false,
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
});
