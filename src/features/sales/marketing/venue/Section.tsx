import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Scene } from './records';

interface Props {
  /** Draws nothing while it is closed. */
  scene?: Scene;
  /** Adds "查看全部". */
  onMore?: () => void;
  /** Shows the box for tips also without any. */
  hasTips?: boolean;
  children?: ReactNode;
}

/** A part of the venue: its title, what it offers, and tips. */
export function Section({ scene = {}, onMore, hasTips, children }: Props) {
  const { is_open, title = '', tip_list = [], tip_name = '小贴士' } = scene;
  if (!is_open) return null;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <StaticIcon icon="icon/meeting_place_title_left" style={styles.ornament} />
        <Text style={styles.title}>{title}</Text>
        <StaticIcon icon="icon/meeting_place_title_right" style={styles.ornament} />
      </View>
      <View style={styles.card}>
        {children}
        {onMore && (
          <TouchableOpacity accessibilityRole="button" style={styles.more} onPress={onMore}>
            <Text style={styles.moreText}>查看全部</Text>
            <StaticIcon icon="icon/meeting_place_arrow_right" size={12} />
          </TouchableOpacity>
        )}
        {(hasTips || tip_list.length > 0) && (
          <>
            {children && (
              <StaticIcon
                icon="icon/meeting_place_seperatorLine_orange"
                resizeMode="stretch"
                style={styles.separator}
              />
            )}
            <ImageBackground
              source={{ uri: imgUrl('icon/meeting_place_tip_back1@3x', false) }}
              resizeMode="stretch"
              style={styles.tips}
            >
              <Text style={styles.tipName}>{tip_name}</Text>
              <View style={styles.panel}>
                {tip_list.map(tip => (
                  <View key={tip} style={styles.tip}>
                    <StaticIcon icon="icon/meeting_place_tip_index" size={8} style={styles.bullet} />
                    <Text style={styles.tipText}>{tip}</Text>
                  </View>
                ))}
              </View>
            </ImageBackground>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginTop: 24, paddingHorizontal: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  ornament: { width: 32, height: 12 },
  title: { fontSize: 20, fontWeight: 'bold', color: colors.white },
  card: { gap: 14, padding: 14, borderRadius: 8, backgroundColor: colors.white },
  more: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.red,
  },
  moreText: { fontSize: 14, color: colors.red },
  separator: { width: '100%', height: 1 },
  tips: { gap: 8, padding: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: '#FFF5F4' },
  tipName: { fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: colors.red },
  panel: { gap: 6, padding: 8, borderRadius: 4, backgroundColor: colors.white },
  tip: { flexDirection: 'row', gap: 6 },
  bullet: { marginTop: 5 },
  tipText: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.darkGrey },
});
