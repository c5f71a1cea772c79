/*
 * Plays the drawing of a wish and then shows it with buttons to draw again, share or restart. The
 * parent owns wish and isDrawing; this page runs the timed approach while isDrawing is true and
 * reports its end through onDrawn. What is on screen follows from those two props: the ball until
 * a wish is there and drawing is over, the result afterwards. The invitation fades once there is a
 * wish.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { FastImage, TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Ball } from './Ball';
import { wishSize } from './halfYearStory';
import { picture } from './picture';

interface Props {
  /** What the ball has wished. */
  wish?: string;
  /** Whether it is just being drawn. */
  isDrawing: boolean;
  /**
   * Called when the approach has run to its end, not when it is cut short. The parent has to end
   * isDrawing for the result to appear.
   */
  onDrawn: () => void;
  onForecast: () => void;
  onAgain: () => void;
  onShare: () => void;
  onRestart: () => void;
}

/** The end of the story: a ball that wishes the user something, as often as he likes. */
export function ForecastPage({ wish, isDrawing, onDrawn, ...presses }: Props) {
  // Only undefined means that there is no wish; an empty string would count as one.
  const hasWish = wish !== undefined;
  /** Goes to 1 when ball and person come forward. They stay there once there is a wish. */
  const [approach] = useState(() => new Animated.Value(hasWish && !isDrawing ? 1 : 0));
  /** Who comes back to the page finds his wish as he left it. */
  const isNew = useRef(false);
  const drawn = useRef(onDrawn);
  // The ref holds the callback of the latest render. The effect can therefore do without onDrawn
  // among its dependencies, and a parent that passes a new function each time doesn't restart the
  // animation.
  drawn.current = onDrawn;
  useEffect(() => {
    if (!isDrawing) return undefined;
    // Set before the result is mounted, so Result starts from nothing and grows. A page mounted
    // with a finished wish never gets here and shows it at full size at once.
    isNew.current = true;
    // After an earlier wish the value still stands at 1; without the reset a second drawing would
    // begin with the ball already forward.
    approach.setValue(0);
    // The whole takes 2600 + 320 + 1080 = 4000 ms: the ball turns in place, comes forward, and
    // rests there before the wish replaces it.
    const run = Animated.sequence([
      Animated.delay(2600),
      Animated.timing(approach, { toValue: 1, duration: 320, useNativeDriver: true }),
      Animated.delay(1080),
    ]);
    // The callback also runs when the animation is stopped, with finished false. The check keeps
    // an unmounted page from reporting a wish as drawn.
    run.start(({ finished }) => finished && drawn.current());
    return () => run.stop();
  }, [approach, isDrawing]);

  const towards = (from: number, to: number) =>
    approach.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // The order of the children is the order of painting: the background first, then person, grass
  // and ball, with the invitation and the result on top where they can be pressed.
  return (
    <View style={styles.page}>
      <FastImage
        source={picture('page12/p12_bg', 'jpg')}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <Animated.Image
        source={picture('page12/p12_person')}
        resizeMode="contain"
        style={[styles.person, { transform: [{ translateY: towards(24, 0) }, { scale: towards(0.7, 1) }] }]}
      />
      <FastImage source={picture('page12/p12_grass')} resizeMode="stretch" style={styles.grass} />
      {(!hasWish || isDrawing) && <Ball isDrawing={isDrawing} approach={approach} />}
      <Invitation isOver={hasWish} onForecast={presses.onForecast} />
      {hasWish && !isDrawing && <Result wish={wish} isNew={isNew.current} {...presses} />}
    </View>
  );
}

/** Fades when it has been followed. */
function Invitation({ isOver, onForecast }: { isOver: boolean; onForecast: () => void }) {
  const [opacity] = useState(() => new Animated.Value(1));
  // Starts as gone if there is a wish at mounting, so the invitation doesn't flash and fade when
  // the user comes back. Otherwise it stays mounted until the 300 ms fade has finished.
  const [isGone, setGone] = useState(isOver);
  useEffect(() => {
    if (!isOver) return undefined;
    const run = Animated.timing(opacity, { toValue: 0, duration: 300, useNativeDriver: true });
    run.start(({ finished }) => finished && setGone(true));
    return () => run.stop();
  }, [opacity, isOver]);
  if (isGone) return null;
  // With 'none' the fading button can't be pressed again. Until then 'box-none' keeps the
  // full-screen container itself from catching touches, while the button within it still gets
  // them.
  return (
    <Animated.View style={[styles.invitation, { opacity, pointerEvents: isOver ? 'none' : 'box-none' }]}>
      <FastImage source={picture('page12/p12_title')} resizeMode="contain" style={styles.title} />
      <PictureButton label="预测一下" name="page12/p12_btn_forecast" onPress={onForecast} />
    </Animated.View>
  );
}

type ResultProps = Pick<Props, 'onAgain' | 'onShare' | 'onRestart'> & { wish: string; isNew: boolean };

function Result({ wish, isNew, onAgain, onShare, onRestart }: ResultProps) {
  // Opacity and scale start at 1 for a wish that isn't new, so the animations below run from 1 to
  // 1 and nothing is seen to move. For a new one the fade ends after 160 ms, while the growth goes
  // on to 400 ms.
  const [opacity] = useState(() => new Animated.Value(isNew ? 0 : 1));
  const [scale] = useState(() => new Animated.Value(isNew ? 0 : 1));
  useEffect(() => {
    const run = Animated.parallel([
      Animated.timing(opacity, { toValue: 1, duration: 160, useNativeDriver: true }),
      Animated.timing(scale, { toValue: 1, duration: 400, useNativeDriver: true }),
    ]);
    run.start();
    return () => run.stop();
  }, [opacity, scale]);
  return (
    <Animated.View style={[styles.result, { opacity, transform: [{ scale }] }]}>
      <View style={styles.card}>
        <FastImage
          source={picture('page12_2/p12_2_card')}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <Text style={[styles.wish, { fontSize: wishSize(wish) }]}>{wish}</Text>
      </View>
      <View style={styles.buttons}>
        <PictureButton label="再来一次" name="page12_2/p12_2_btn_agin" onPress={onAgain} />
        <PictureButton label="分享" name="page12_2/p12_2_btn_share" onPress={onShare} />
      </View>
      <Text accessibilityRole="button" style={styles.restart} onPress={onRestart}>
        再看一遍
      </Text>
    </Animated.View>
  );
}

/**
 * The words are part of the picture, so label is what a screen reader has to go by.
 */
interface ButtonProps {
  /** What stands on the picture, for those who can't see it. */
  label: string;
  name: string;
  onPress: () => void;
}

const PictureButton = ({ label, name, onPress }: ButtonProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={onPress}>
    <FastImage source={picture(name)} resizeMode="contain" style={styles.button} />
  </TouchableOpacity>
);

/**
 * The person, the grass and the invitation are positioned absolutely and don't push the result
 * down; its place comes from its own marginTop.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  person: { position: 'absolute', bottom: 40, width: DEVICE_WIDTH, height: 240 },
  grass: { position: 'absolute', bottom: 0, width: DEVICE_WIDTH, height: 80 },
  invitation: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 48,
    paddingBottom: 96,
  },
  title: { width: 280, height: 60 },
  result: { alignItems: 'center', gap: 20, marginTop: 32 },
  card: { width: 260, height: 300, alignItems: 'center', justifyContent: 'center' },
  wish: { fontWeight: 'bold', color: '#E8604F' },
  buttons: { flexDirection: 'row', gap: 24 },
  button: { width: 130, height: 44 },
  // The person behind it is light, too.
  restart: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    overflow: 'hidden',
    fontSize: 14,
    color: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
