import { StyleSheet, TouchableOpacity } from 'react-native';
import type { PageParams } from '#/platform/navigation';
import { isValidLink } from '#/shell/common/text';
import { parseServerLink } from '#/shell/sales/openPage';
import { routeNames } from '#/shell/sales/routeNames';
import { Carousel } from '#/ui/common/carousel/Carousel';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

interface Slide {
  image?: string;
  title?: string;
}

interface SlidesProps {
  slides: readonly Slide[];
  width: number;
  height: number;
  /** The dots lie on the pictures, not below them. */
  hasDotsInside?: boolean;
  onPress: (index: number) => void;
}

/** Pictures that lead to campaigns, one after the other. The box around them is as wide as the window. */
export const Slides = ({ slides, width, height, hasDotsInside = false, onPress }: SlidesProps) => (
  <Carousel
    height={height}
    autoplayTimeout={5000}
    showIndicators={slides.length > 1}
    style={slides.length > 1 && !hasDotsInside && styles.roomForDots}
    styles={hasDotsInside ? dotsInside : dots}
  >
    {slides.map(({ image, title }, index) => (
      <TouchableOpacity
        // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
        key={index}
        accessibilityRole="button"
        accessibilityLabel={title}
        style={styles.page}
        onPress={() => onPress(index)}
      >
        <FastImage source={{ uri: image }} resizeMode="stretch" style={[styles.image, { width, height }]} />
      </TouchableOpacity>
    ))}
  </Carousel>
);

/** The page of a campaign by its link: a page of the web or of the app. Nothing when the app has no such page. */
export function campaignPage({ clickUrl = '', title }: { clickUrl?: string; title?: string }) {
  if (isValidLink(clickUrl)) {
    const params: PageParams = { title, webUrl: clickUrl };
    return { routeName: 'RNWebView' as const, params };
  }
  const { routeName, params } = parseServerLink(clickUrl);
  return routeNames.has(routeName) ? { routeName, params } : undefined;
}

/** They stand below the pictures. */
const dots = {
  indicatorWrapper: { bottom: -15 },
  indicatorItemLine: { width: 4, backgroundColor: colors.lightGrey, opacity: 1 },
  indicatorItemLineActive: { width: 11, backgroundColor: colors.blue },
};
const dotsInside = {
  indicatorWrapper: { bottom: 8 },
  indicatorItemLine: { width: 4 },
  indicatorItemLineActive: dots.indicatorItemLineActive,
};

const styles = StyleSheet.create({
  roomForDots: { marginBottom: 15 },
  page: { alignItems: 'center' },
  image: { borderRadius: 8 },
});
