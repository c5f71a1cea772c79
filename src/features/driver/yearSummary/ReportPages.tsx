/*
 * Puts the cover, the stories and the title page into one pager and keeps the poster for sharing
 * mounted beside it. The pager reports each page it shows; that moves the light's loop on and lets
 * the badge pop up on the last page. Sharing reads the poster through its ref.
 */
import { useRef, useState } from 'react';
import { Animated, type View as NativeView } from 'react-native';
import { throttle } from '#/platform/functions';
import type { PagerHandle } from '#/platform/ui/Pager';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { StoryPager } from '#/ui/common/story/StoryPager';
import { useLoop } from '#/ui/common/story/useLoop';
import { CoverPage } from './CoverPage';
import type { AnnualReport } from './records';
import { SharePoster } from './SharePoster';
import { StoryPage } from './StoryPage';
import { shareReport } from './shareReport';
import { storiesOf } from './stories';
import { TitlePage } from './TitlePage';

/** Pops up to more than its size, and settles. */
const popped = { inputRange: [0, 0.8, 1], outputRange: [0.3, 1.1, 1] };

/** The report from its cover to the driver's title, one page above the other. */
export function ReportPages({ report }: { report: AnnualReport }) {
  const pager = useRef<PagerHandle>(null);
  const poster = useRef<NativeView>(null);
  const [position, setPosition] = useState(0);
  const [badge] = useState(() => new Animated.Value(0.3));
  const hasPopped = useRef(false);
  const light = useLoop(4000, `page ${position}`);
  // Made once, since a new throttle on each render would forget the last press. It hands over the
  // ref itself, because the poster isn't mounted yet when this is set up.
  const [share] = useState(() => throttle(() => shareReport(poster), 1000));

  const stories = storiesOf(report);
  // The cover is page 0, so three stories take pages 1 to 3, the title is page 4 and the pager's
  // length is 5.
  const last = stories.length + 1;

  const show = (page: number) => {
    setPosition(page);
    // The badge pops up on the first visit only; coming back after another look finds it at full
    // size.
    if (page !== last || hasPopped.current) return;
    hasPopped.current = true;
    badge.setValue(0);
    Animated.timing(badge, { toValue: 1, duration: 750, useNativeDriver: true }).start();
  };

  const draw = (page: number, isShown: boolean) => {
    // A quick driver presses it while the page still comes to rest.
    const next = () => pager.current?.setPage(page + 1);
    if (page === 0) return <CoverPage onPress={next} />;
    if (page < last) {
      // Page 1 shows the story at index 0, as the cover comes before them.
      return <StoryPage story={stories[page - 1]} isShown={isShown} onNext={next} />;
    }
    // Another look starts at page 1, past the cover.
    return (
      <TitlePage
        report={report}
        light={light}
        badgeSize={badge.interpolate(popped)}
        onShare={share}
        onReview={() => pager.current?.setPageWithoutAnimation(1)}
      />
    );
  };

  return (
    <View style={styles.pages}>
      <StoryPager ref={pager} length={last + 1} draw={draw} onShow={show} />
      <SharePoster ref={poster} report={report} light={light} />
    </View>
  );
}

const styles = CStyleSheet.create({ pages: { flex: 1 } });
