import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { mergeStyles, type StyleOverrides } from '../../common/theme/mergeStyles';
import { TabButton } from '../TabButton';

export interface SegmentedButtonsHandle {
  /** Makes a button active without a report. */
  onItemClick: (index: number) => void;
}

interface SegmentedButtonsProps<Item extends { name: string }> {
  buttons?: readonly Item[];
  /** Filled buttons, or texts with a line under the active one. */
  type?: 'default' | 'slider';
  /** The buttons share the row equally. */
  autoWidth?: boolean;
  bold?: boolean;
  /** Of the row. */
  height?: number;
  /** Which button is active at first. */
  defaultActIndex?: number;
  styles?: StyleOverrides<typeof ownStyles>;
  onPress: (item: Item, index: number) => void;
  /** Hands over the handle, once. */
  onRef?: (handle: SegmentedButtonsHandle) => void;
}

/** Buttons of which one is active. */
export function SegmentedButtons<Item extends { name: string }>(props: SegmentedButtonsProps<Item>) {
  const { buttons = [], type = 'default', autoWidth, bold, height, onPress } = props;
  const styles = mergeStyles(ownStyles, props.styles);
  const [activeIndex, setActiveIndex] = useState(props.defaultActIndex ?? 0);
  const onRef = useRef(props.onRef);
  useEffect(() => onRef.current?.({ onItemClick: setActiveIndex }), []);

  const isSlider = type === 'slider';
  return (
    <View style={[styles.row, { height }]}>
      {buttons.map((item, index) => {
        const isActive = index === activeIndex;
        return (
          <TabButton
            // biome-ignore lint/suspicious/noArrayIndexKey: a button is its place
            key={index}
            isActive={isActive}
            style={[
              styles.button,
              isSlider ? styles.slider : isActive ? styles.filled : styles.grey,
              autoWidth && styles.share,
            ]}
            onPress={() => {
              setActiveIndex(index);
              onPress(item, index);
            }}
          >
            <Text
              numberOfLines={1}
              style={[
                styles.text,
                isActive && (isSlider ? styles.activeText : styles.whiteText),
                bold && styles.bold,
              ]}
            >
              {item.name}
            </Text>
            {isSlider && (
              <View style={[styles.line, { width: 14 * item.name.length }, isActive && styles.activeLine]} />
            )}
          </TabButton>
        );
      })}
    </View>
  );
}

const ownStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    height: 26,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
  },
  grey: { backgroundColor: colors.ground },
  filled: { backgroundColor: colors.blue },
  slider: { height: 34 },
  share: { flex: 1 },
  text: { fontSize: 14, color: colors.ink },
  whiteText: { color: colors.white },
  activeText: { color: colors.blue },
  bold: { fontWeight: 'bold' },
  line: { maxWidth: '100%', height: 3, marginTop: 5 },
  activeLine: { backgroundColor: colors.blue },
});
