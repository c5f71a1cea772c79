import { type RefObject, useEffect, useRef, useState } from 'react';
import { Image, type ImageStyle, Pressable, StyleSheet, type View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { bottomHeight, windowHeight, windowWidth } from '#/platform/screen';
import { getText, setText } from '#/platform/storage';
import { endingAt } from '#/platform/ui/endingAt';
import { frameOf } from '#/platform/ui/frameOf';
import { useBackHandler } from '#/platform/useBackHandler';

/** Stored for good once somebody has seen the last image. */
const SEEN_KEY = 'newDetailGuideStatus';
const IMAGES = ['level', 'info', 'module', 'bottom_module'].map(name => imgUrl(`icon/guide/${name}`));
const LAST = IMAGES.length - 1;
const HEADER = 2;
const TABS_HEIGHT = 44;

const heightOf = (uri: string) =>
  new Promise<number>((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve((windowWidth * height) / width), reject),
  );

type Place = Pick<ImageStyle, 'top' | 'bottom' | 'marginBottom'>;
type Target = RefObject<View | null>;

interface Props {
  /** The merchant is on screen. */
  isReady: boolean;
  /** What the first three images are about: his level, what kind of merchant he is, and the tabs below the header. */
  targets: readonly [level: Target, info: Target, header: Target];
  /** Scrolls the page, which begins with the header. */
  scrollTo: (y: number) => void;
}

/** Shows the new merchant page to whoever opens it for the first time. It takes every tap. */
export function Guide({ isReady, targets, scrollTo }: Props) {
  const [shown, setShown] = useState<{ step: number; height: number } & Place>();

  /** Where the image of a step stands; nothing when the page lacks what it is about. */
  async function placeOf(step: number): Promise<Place | undefined> {
    if (step === LAST) return { bottom: bottomHeight };
    const target = targets[step].current;
    if (!target) return undefined;
    // The tabs come to the middle of the screen.
    if (step === HEADER) scrollTo(Math.max((await frameOf(target)).h - windowHeight / 2, 0));
    await new Promise(requestAnimationFrame);
    const { y: top, h: height } = await frameOf(target);
    if (height === 0) return undefined;
    return step === HEADER ? endingAt(Math.min(top + height + TABS_HEIGHT, windowHeight)) : { top };
  }

  async function show(step: number) {
    if (step > LAST) {
      setShown(undefined);
      return;
    }
    const [place, height] = await Promise.all([placeOf(step), heightOf(IMAGES[step]).catch(() => 0)]);
    if (place && height > 0) {
      setShown({ step, height, ...place });
      if (step === LAST) setText(SEEN_KEY, '1');
    } else if (step > 0) await show(step + 1);
  }

  const latest = useRef(show);
  latest.current = show;
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(async () => {
      if ((await getText(SEEN_KEY)) !== '1') latest.current(0);
    }, 200);
    return () => clearTimeout(timer);
  }, [isReady]);

  useBackHandler(() => {
    if (shown) show(shown.step + 1);
    return shown !== undefined;
  });

  if (!shown) return null;
  const { step, ...place } = shown;
  return (
    <Pressable accessibilityLabel="下一步" style={styles.veil} onPress={() => show(step + 1)}>
      <Image source={{ uri: IMAGES[step] }} resizeMode="stretch" style={[styles.image, place]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  image: { position: 'absolute', left: 0, width: windowWidth },
});
