import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  name?: string;
  /** Adds the button "查看详情". */
  onPressDetail?: () => void;
  /** The address of a picture that fills the card. */
  image?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white card on a district manager's pages. */
export const CardFrame = ({ name, onPressDetail, image, style, children }: Props) => (
  <View style={[styles.card, style]}>
    {Boolean(image) && (
      <FastImage source={{ uri: image }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    )}
    {Boolean(name || onPressDetail) && (
      <View style={styles.header}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {onPressDetail && (
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={10}
            style={styles.detail}
            onPress={onPressDetail}
          >
            <Text style={styles.detailText}>查看详情</Text>
          </TouchableOpacity>
        )}
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 16,
    paddingHorizontal: 16,
  },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: colors.ink },
  detail: { paddingHorizontal: 8, borderRadius: 10, backgroundColor: colors.blue },
  detailText: { fontSize: 12, lineHeight: 20, color: colors.white },
});
