import type { ReactNode } from 'react';
import { Image, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { imgUrl } from '#/platform/images';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A frame around a card; on iPhones the card throws a shadow on it. */
export const ShadowCard = ({ style, children }: Props) => (
  <View style={[styles.frame, style]}>
    {Platform.OS !== 'android' && (
      <Image
        source={{ uri: imgUrl('loading/bg_shadow', false) }}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({ frame: { paddingVertical: 4, paddingHorizontal: 6 } });
