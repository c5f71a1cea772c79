import { StyleSheet, Text, View } from 'react-native';
import { popupCenter } from '#/ui/common/popups/PopupSimpleView';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** Advertises the pollen tables. Gives whether the user wants to see them. */
export const offerPollen = () =>
  popupCenter<boolean>({
    maskClosable: false,
    maskStyle: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
    content: close => (
      <View style={styles.card}>
        <IconButton
          label="关闭"
          icon="icon/new/pop_close"
          size={24}
          hitSlop={20}
          style={styles.close}
          onPress={() => close()}
        />
        <StaticIcon icon="empty/bba110" style={styles.picture} />
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={() => close(true)}>
          <Text style={styles.text}>立即查看</Text>
        </TouchableOpacity>
      </View>
    ),
  });

const styles = StyleSheet.create({
  card: { alignSelf: 'center', alignItems: 'center', gap: 12 },
  close: { alignSelf: 'flex-end' },
  picture: { width: 204, height: 320 },
  button: {
    width: 80,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.blue,
  },
  text: { fontSize: 12, color: colors.white },
});
