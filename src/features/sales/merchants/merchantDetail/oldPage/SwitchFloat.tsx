import { Animated, ImageBackground, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { imgUrl } from '#/platform/images';
import { bottomHeight } from '#/platform/screen';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** How many salespeople use the new page. */
  percent?: string;
  /** How far it is out of the way. */
  aside: Animated.Value;
  onPress: () => void;
}

/** Invites to the new merchant page. */
export const SwitchFloat = ({ percent, aside, onPress }: Props) => (
  <Animated.View style={[styles.float, { transform: [{ translateX: aside }] }]}>
    <TouchableOpacity accessibilityRole="button" onPress={onPress}>
      <ImageBackground source={{ uri: imgUrl('icon/detail_shdow') }} style={styles.card}>
        <Text style={styles.text}>{`超过${percent || '0%'}的人正在使用`}</Text>
        <Text style={styles.pill}>切换新版</Text>
      </ImageBackground>
    </TouchableOpacity>
  </Animated.View>
);

const styles = StyleSheet.create({
  float: { position: 'absolute', right: 16, bottom: 65 + bottomHeight },
  card: {
    width: 116,
    height: 102,
    gap: 8,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
  text: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: colors.ink },
  pill: {
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: colors.white,
    backgroundColor: colors.blue,
  },
});
