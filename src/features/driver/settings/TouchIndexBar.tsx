import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

const LETTER_HEIGHT = 18;
const BUBBLE = 34;

interface Props {
  /** The letters from top to bottom. */
  indexArray: readonly string[];
  onIndexSelected?: (index: number) => void;
}

/** Letters at the edge of a list: a finger on them moves the list to its part. */
export function TouchIndexBar({ indexArray, onIndexSelected }: Props) {
  const [touched, setTouched] = useState<number>();
  const top = useRef(0);
  const touch = ({ nativeEvent }: GestureResponderEvent) => {
    const place = Math.floor((nativeEvent.pageY - top.current) / LETTER_HEIGHT);
    const index = Math.max(0, Math.min(indexArray.length - 1, place));
    if (index === touched) return;
    setTouched(index);
    onIndexSelected?.(index);
  };
  const begin = (event: GestureResponderEvent) => {
    // While the finger moves, Android tells its place within whatever lies below it.
    top.current = event.nativeEvent.pageY - event.nativeEvent.locationY;
    touch(event);
  };
  const release = () => setTouched(undefined);
  return (
    <View>
      <View
        style={styles.bar}
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onResponderGrant={begin}
        onResponderMove={touch}
        onResponderRelease={release}
        onResponderTerminate={release}
      >
        {indexArray.map(letter => (
          // The touch's place is told within what it hits, which must be the bar.
          <View key={letter} pointerEvents="none">
            <Text style={styles.letter}>{letter}</Text>
          </View>
        ))}
      </View>
      {touched !== undefined && (
        <View style={[styles.bubble, { top: (touched + 0.5) * LETTER_HEIGHT - BUBBLE / 2 }]}>
          <Text style={styles.chosen}>{indexArray[touched]}</Text>
        </View>
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  bar: { width: 32 },
  letter: {
    height: LETTER_HEIGHT,
    lineHeight: LETTER_HEIGHT,
    fontSize: 12,
    color: colors.black,
    textAlign: 'center',
  },
  bubble: {
    position: 'absolute',
    right: 40,
    width: BUBBLE,
    height: BUBBLE,
    borderRadius: BUBBLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.lightGrey,
  },
  chosen: { fontSize: 22, color: colors.white },
});
