import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** Behind the cases that tell who has asked for them. */
const caseGround = { uri: imgUrl('icon/after_bgview') };

interface Props {
  title?: string;
  /** What that means for the user. */
  note?: string;
  /** Stands at the end, such as who has asked for it. */
  badge?: string;
  /** Leads to the steps behind the state. */
  onPress?: () => void;
}

/** How far a case has come, large at the head of its page. */
export const StatusBanner = ({ title, note, badge, onPress }: Props) => (
  <ImageBackground source={badge ? caseGround : blueGradient} resizeMode="stretch" style={styles.banner}>
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      style={styles.texts}
      onPress={onPress}
    >
      <View style={styles.line}>
        <Text style={styles.title}>{title}</Text>
        {onPress && <StaticIcon icon="icon/iOS-arrow/arrow_right_white_large" />}
      </View>
      {!isEmpty(note) && <Text style={styles.note}>{note}</Text>}
    </TouchableOpacity>
    {!isEmpty(badge) && <Text style={styles.badge}>{badge}</Text>}
  </ImageBackground>
);

const styles = StyleSheet.create({
  banner: {
    backgroundColor: colors.blue,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 100,
    paddingVertical: 16,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontSize: 20, fontWeight: 'bold', color: colors.white },
  note: { fontSize: 12, lineHeight: 18, color: colors.white, opacity: 0.8 },
  badge: {
    minWidth: 70,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.white,
    borderRadius: 4,
    fontSize: 12,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: 'rgba(255, 255, 255, .2)',
  },
});
