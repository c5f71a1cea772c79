import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { FastImage, TouchableOpacity } from '#/ui/common/primitives';
import { turned, useLoop } from '#/ui/common/story/useLoop';
import { colors } from '#/ui/common/theme/colors';
import { wishSize } from './halfYearStory';
import { picture } from './picture';

interface Props {
  /** What the ball has wished. */
  wish?: string;
  /** Whether it is just being drawn. */
  isDrawing: boolean;
  onDrawn: () => void;
  onForecast: () => void;
  onAgain: () => void;
  onShare: () => void;
  onRestart: () => void;
}

/** The end of the story: a ball that wishes the user something, as often as he likes. */
export function ForecastPage({ wish, isDrawing, onDrawn, ...presses }: Props) {
  return (
    <View style={styles.page}>
      <FastImage
        source={picture('page12/p12_bg', 'jpg')}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <FastImage source={picture('page12/p12_person')} resizeMode="contain" style={styles.person} />
      <FastImage source={picture('page12/p12_grass')} resizeMode="stretch" style={styles.grass} />
      {wish === undefined && (
        <>
          <FastImage source={picture('page12/p12_title')} resizeMode="contain" style={styles.title} />
          <PictureButton
            label="预测一下"
            name="page12/p12_btn_forecast"
            style={styles.forecast}
            onPress={presses.onForecast}
          />
        </>
      )}
      {(wish === undefined || isDrawing) && <Ball key={wish} isDrawing={isDrawing} onDrawn={onDrawn} />}
      {wish !== undefined && !isDrawing && <Result wish={wish} {...presses} />}
    </View>
  );
}

/** It spins, then grows and gives way to the wish. */
function Ball({ isDrawing, onDrawn }: Pick<Props, 'isDrawing' | 'onDrawn'>) {
  const spin = useLoop(1000, isDrawing);
  const [growth] = useState(() => new Animated.Value(1));
  const drawn = useRef(onDrawn);
  drawn.current = onDrawn;
  useEffect(() => {
    if (!isDrawing) return undefined;
    const run = Animated.sequence([
      Animated.delay(2600),
      Animated.timing(growth, { toValue: 1.5, duration: 320, useNativeDriver: true }),
      Animated.delay(1080),
    ]);
    run.start(({ finished }) => finished && drawn.current());
    return () => run.stop();
  }, [growth, isDrawing]);
  return (
    <Animated.View style={[styles.ball, { transform: [{ scale: growth }] }]}>
      {['light_down', 'ball_down'].map(layer => (
        <FastImage key={layer} source={picture(`ball/${layer}`)} style={StyleSheet.absoluteFill} />
      ))}
      <Animated.Image source={picture('ball/ball_middle')} style={[StyleSheet.absoluteFill, turned(spin)]} />
      <FastImage source={picture('ball/ball_up')} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

type ResultProps = Pick<Props, 'onAgain' | 'onShare' | 'onRestart'> & { wish: string };

function Result({ wish, onAgain, onShare, onRestart }: ResultProps) {
  const [appearance] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(appearance, { toValue: 1, duration: 400, useNativeDriver: true });
    run.start();
    return () => run.stop();
  }, [appearance]);
  return (
    <Animated.View style={[styles.result, { opacity: appearance, transform: [{ scale: appearance }] }]}>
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

interface ButtonProps {
  /** What stands on the picture, for those who can't see it. */
  label: string;
  name: string;
  style?: object;
  onPress: () => void;
}

const PictureButton = ({ label, name, style, onPress }: ButtonProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={style} onPress={onPress}>
    <FastImage source={picture(name)} resizeMode="contain" style={styles.button} />
  </TouchableOpacity>
);

const BALL = 180;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  person: { position: 'absolute', bottom: 40, width: DEVICE_WIDTH, height: 240 },
  grass: { position: 'absolute', bottom: 0, width: DEVICE_WIDTH, height: 80 },
  title: { width: 280, height: 60, marginTop: 48 },
  forecast: { position: 'absolute', bottom: 96, zIndex: 1 },
  ball: { position: 'absolute', top: 150, width: BALL, height: BALL },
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
