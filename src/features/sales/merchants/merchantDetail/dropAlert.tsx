import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CardHandle } from '#/ui/common/popups/PopupCardView';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { KZModal } from '#/ui/sales/KZModal';
import type { StoreConfig } from './shared/records';

/** Says that the merchant is about to leave the private pool. Gives what takes the notice away again. */
export function showDropAlert({ title, content }: NonNullable<StoreConfig['brannock_drop_alert']>) {
  const ref = createRef<CardHandle>();
  KZModal.popupM({
    ref,
    closable: false,
    maskClosable: false,
    style: styles.card,
    content: (
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {Boolean(content) && <Text style={styles.content}>{content}</Text>}
      </View>
    ),
    buttonText: '知道了',
    buttonWrapStyle: styles.button,
    buttonTextStyle: styles.buttonText,
  });
  return () => ref.current?.onClose();
}

const styles = StyleSheet.create({
  card: { width: Math.min(311, deviceWidth - 32), borderRadius: 8 },
  texts: { paddingTop: 16 },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  content: { marginTop: 9, marginHorizontal: 8, lineHeight: 20, color: colors.darkGrey },
  button: {
    width: Math.min(263, deviceWidth - 80),
    height: 46,
    marginTop: 21,
    borderRadius: 4,
    backgroundColor: colors.blue,
  },
  buttonText: { fontSize: 16, color: colors.white },
});
