/*
 * Draws one inner page of the half-year story: a picture over the whole page, and on it a framed
 * block with a StoryLine for each entry of page.lines. It keeps no state; presses on the arrows go
 * back through onNext.
 */
import { StyleSheet, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { FastImage } from '#/ui/common/primitives';
import { NextArrows } from '#/ui/common/story/NextArrows';
import { colors } from '#/ui/common/theme/colors';
import { StoryLine } from '../StoryLine';
import type { StoryPage } from './halfYearStory';
import { picture } from './picture';

interface Props {
  /**
   * Its picture 4 becomes the jpg named 4, and its frame 7hole the png textBg/7hole.
   */
  page: StoryPage;
  /**
   * Handed on to the lines; the page itself is drawn either way.
   */
  isShown: boolean;
  onNext: () => void;
}

/** A picture with a few lines. */
export const LinesPage = ({ page, isShown, onNext }: Props) => (
  <View style={styles.page}>
    <FastImage
      source={picture(`${page.picture}`, 'jpg')}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.lines}>
      <FastImage
        source={picture(`textBg/${page.frame}`)}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      {page.lines.map((parts, index) => (
        <StoryLine
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a page never move
          key={index}
          parts={parts}
          isShown={isShown}
          style={styles.line}
          markStyle={styles.mark}
        />
      ))}
    </View>
    <NextArrows
      arrow={{ uri: imgUrl('icon/iOS-arrow/arrow_down_white_large') }}
      style={styles.arrows}
      onPress={onNext}
    />
  </View>
);

/**
 * The block of lines has no fixed height, so the stretched frame grows with the text: four lines
 * that do not wrap take 4 × 26 + 3 × 6 + 2 × 24 = 170.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  lines: { gap: 6, marginTop: 60, marginHorizontal: 32, padding: 24 },
  line: { fontSize: 16, lineHeight: 26, color: colors.ink },
  mark: { fontSize: 18, fontWeight: 'bold', lineHeight: 26, color: '#E8604F' },
  arrows: { position: 'absolute', bottom: 0 },
});
