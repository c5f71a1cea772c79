/*
 * Draws the thanks to the driver, the heading above his title and the stage with the badge, for
 * the title page and for the shared poster alike. The caller hands in the words, the ribbon
 * picture, the turning light and the sizes; the title itself comes from the report through
 * `titleOf`.
 */
import { Animated } from 'react-native';
import { CStyleSheet, FastImage, Text } from '#/ui/common/primitives';
import { turned } from '#/ui/common/story/useLoop';
import { picture } from './PicturePage';
import type { AnnualReport } from './records';
import { titleOf } from './titles';

interface Props {
  report: AnnualReport;
  /** How the driver is thanked, after his name. */
  thanks: string;
  ribbon: ReturnType<typeof picture>;
  /** Turns the rays of light. */
  light: Animated.Value;
  /**
   * A plain number holds the badge still; an interpolation lets it grow without drawing the award
   * again.
   */
  badgeSize?: Animated.AnimatedInterpolation<number> | number;
  /** The stage's size beside the one it was drawn in. */
  scale?: number;
}

/** Thanks the driver and shows the badge of the title that he won. */
export function Award({ report, thanks, ribbon, light, badgeSize = 1, scale = 1 }: Props) {
  // Undefined when the report's type matches no title: the heading then keeps the theme's colour
  // and the stage stays without a badge.
  const title = titleOf(report);
  // Scales width and height alike, so nothing is distorted: at 0.96 the stage of 375 by 254
  // becomes 360 by 243.84.
  const sized = (width: number, height: number) => ({ width: width * scale, height: height * scale });
  return (
    <>
      <Text style={styles.text}>
        <Text style={styles.name}>{report.driverName} </Text>
        {thanks}
      </Text>
      <Text style={[styles.text, styles.memory]}>您风里雨里的付出，Fenmarl记得</Text>
      <Text style={[styles.title, title && { color: title.color }]}>-------恭喜您荣获称号-------</Text>
      <FastImage source={ribbon} style={[styles.stage, sized(375, 254)]}>
        <Animated.Image
          source={picture('page_7_bg_light')}
          style={[{ position: 'absolute' }, sized(254, 254), turned(light)]}
        />
        {title && (
          <Animated.Image
            source={picture(title.badge)}
            style={[{ marginTop: 6 * scale }, sized(183, 209), { transform: [{ scale: badgeSize }] }]}
          />
        )}
      </FastImage>
    </>
  );
}

const styles = CStyleSheet.create({
  text: { fontSize: '$font_size_lg', textAlign: 'center', color: '$text_color' },
  name: { fontSize: 22, fontWeight: '900', color: '$primary_color' },
  memory: { marginTop: 8 },
  title: { marginTop: 15, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  stage: { alignItems: 'center' },
});
