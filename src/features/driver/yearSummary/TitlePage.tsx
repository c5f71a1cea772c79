/*
 * Draws the last page: the award on its picture, with a button to share and one to look again. It
 * decides nothing itself; both presses go to the parent, which owns the pager and the poster.
 */
import type { Animated } from 'react-native';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, FastImage, TouchableOpacity, View } from '#/ui/common/primitives';
import { Award } from './Award';
import { PicturePage, picture } from './PicturePage';
import type { AnnualReport } from './records';

interface Props {
  report: AnnualReport;
  light: Animated.Value;
  badgeSize: Animated.AnimatedInterpolation<number>;
  onShare: () => void;
  onReview: () => void;
}

/** On small phones the stage gives way to the buttons. */
const scale = Math.min(1, DEVICE_WIDTH / 375);

/** The report's last page: the driver's title, to show to others. */
export function TitlePage({ onShare, onReview, ...award }: Props) {
  // What remains in `award` is the report, the light and the badge's size, passed on as they are.
  // A new prop would reach `Award` too unless it is taken out here.
  return (
    <PicturePage image="page_7">
      <View style={styles.content}>
        <Award {...award} thanks="师傅，今年辛苦啦~" ribbon={picture('ribbon_1_gif', 'gif')} scale={scale} />
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="分享" onPress={onShare}>
          <FastImage source={picture('page_7_button')} style={styles.share} />
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="再看一遍"
          hitSlop={12}
          style={styles.review}
          onPress={onReview}
        >
          <FastImage source={picture('page_7_review')} style={styles.reviewText} />
        </TouchableOpacity>
      </View>
    </PicturePage>
  );
}

/**
 * The room above shrinks along with the stage: a width of 360 gives a scale of 0.96 and 122.88 of
 * padding. From 375 upwards it is 138.
 */
const styles = CStyleSheet.create({
  content: { alignItems: 'center', paddingTop: scale < 1 ? 128 * scale : 138 },
  share: { width: 235, height: 44 },
  review: { marginTop: 17 },
  reviewText: { width: 55, height: 15 },
});
