import { StyleSheet, Text, View } from 'react-native';
import { popupCard } from '#/features/sales/blocks/popupCard';
import { windowWidth } from '#/platform/screen';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';

const good = { icon: 'icon/icon_brannock_nomal', caption: '标准拍照', isGood: true };
const bad = [
  { icon: 'icon/icon_brannock_lean', caption: '倾斜缺失' },
  { icon: 'icon/icon_brannock_vague', caption: '照片模糊' },
  { icon: 'icon/icon_brannock_high', caption: '闪光强烈' },
];

/** Three of them stand side by side on the card, also on a narrow phone. */
const SIZE = Math.min(76, (windowWidth - 122) / 3);

const Example = ({ icon, caption, isGood }: { icon: string; caption: string; isGood?: boolean }) => (
  <View style={styles.example}>
    <StaticIcon icon={icon} size={SIZE} />
    <View style={styles.caption}>
      <CommonIcon
        name={isGood ? 'ic_radio' : 'ic_cancel'}
        size={16}
        color={isGood ? '$primary_color' : '$warning_color'}
      />
      <Text style={styles.text}>{caption}</Text>
    </View>
  </View>
);

/** Shows how to photograph a menu, and how not to. */
export const showMenuExamples = () =>
  popupCard('拍摄示例', close => (
    <>
      <Text style={styles.text}>拍摄时，请确保菜单：文字清晰，不要倾斜，亮度均匀，外卖平台照片不可用</Text>
      <Example {...good} />
      <View style={styles.row}>
        {bad.map(example => (
          <Example key={example.icon} {...example} />
        ))}
      </View>
      <Button type="primary" onPress={close}>
        我知道了
      </Button>
    </>
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  example: { alignItems: 'center', gap: 6 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 12, lineHeight: 18, color: colors.ink },
});
