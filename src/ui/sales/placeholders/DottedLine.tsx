import type { StyleProp } from 'react-native';
import { Line, Svg } from 'react-native-svg';
import { View } from '../../common/primitives';
import { deviceWidth } from '../../common/theme/palette';
import type { ViewStyle } from '../../common/theme/resolve';

interface DashesProps {
  color: string;
  thickness: number;
  /** The length of a dash and of the gap after it. */
  pattern: [number, number];
}

const Dashes = ({ color, thickness, pattern }: DashesProps) => (
  <Svg width="100%" height={3}>
    <Line x2="100%" y1={1.5} y2={1.5} stroke={color} strokeWidth={thickness} strokeDasharray={pattern} />
  </Svg>
);

/** A light dashed line across a card. */
export const DottedLine = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ height: 3, justifyContent: 'center', overflow: 'hidden' }, style]}>
    <Dashes color="#F2F2F2" thickness={1} pattern={[4, 4]} />
  </View>
);

/** A line of small dark dashes, as wide as the window without the insets and the margins on both sides. */
export function renderDotted(marginTop: number, inset: number, marginHorizontal: number) {
  const dashes = Math.ceil((deviceWidth - 2 * (inset + marginHorizontal)) / 6);
  return (
    <View style={{ marginTop, marginHorizontal, alignItems: 'center', overflow: 'hidden' }}>
      <View style={{ width: Math.max(dashes, 0) * 6 }}>
        <Dashes color="#090606" thickness={0.3} pattern={[2, 4]} />
      </View>
    </View>
  );
}
