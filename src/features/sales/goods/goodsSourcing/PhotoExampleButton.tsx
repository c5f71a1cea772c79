import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { popupCard } from '#/features/sales/blocks/popupCard';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';

const examples = [1, 2, 3].map(number => `empty/demand_commodity_eg_${number}`);

const show = () =>
  popupCard('照片示例', close => (
    <>
      <Text style={styles.hint}>{'参考如下图片上传商品全貌/\n条形码及价格'}</Text>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {examples.map(icon => (
          <View key={icon} style={styles.frame}>
            <StaticIcon icon={icon} resizeMode="cover" style={styles.picture} />
          </View>
        ))}
      </ScrollView>
      <Button type="primary" onPress={close}>
        知道了
      </Button>
    </>
  ));

/** Shows how goods are photographed so that they can be found. */
export const PhotoExampleButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={styles.button}
    onPress={() => {
      onPress();
      show();
    }}
  >
    <CommonIcon name="ic_help" size={14} color="$primary_color" />
    <Text style={styles.link}>照片示例</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 10 },
  link: { fontSize: 14, color: colors.blue },
  hint: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.grey },
  list: { maxHeight: 280 },
  frame: { marginBottom: 8, padding: 4, borderWidth: 1, borderRadius: 4, borderColor: colors.line },
  picture: { width: '100%', height: 134 },
});
