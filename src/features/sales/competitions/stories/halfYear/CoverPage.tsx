/*
 * Draws the cover of the story: a picture that fills the page, two centred title lines over it,
 * and arrows at the bottom that call onNext when pressed. It keeps no state and leaves the move to
 * the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { FastImage } from '#/ui/common/primitives';
import { NextArrows } from '#/ui/common/story/NextArrows';
import { colors } from '#/ui/common/theme/colors';
import { picture } from './picture';

export const CoverPage = ({ onNext }: { onNext: () => void }) => (
  <View style={styles.page}>
    <FastImage source={picture('1', 'jpg')} resizeMode="cover" style={StyleSheet.absoluteFill} />
    <Text style={styles.title}>平凡之路</Text>
    <Text style={styles.title}>多谢有你</Text>
    <NextArrows
      arrow={{ uri: imgUrl('icon/iOS-arrow/arrow_down_white_large') }}
      style={styles.arrows}
      onPress={onNext}
    />
  </View>
);

/**
 * The background is positioned absolutely and takes no room, so paddingTop alone sets where the
 * titles begin.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 160, overflow: 'hidden' },
  title: { fontSize: 40, fontWeight: 'bold', lineHeight: 60, textAlign: 'center', color: colors.white },
  arrows: { position: 'absolute', bottom: 0 },
});
