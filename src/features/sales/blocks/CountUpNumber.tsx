import type { TextStyle } from 'react-native';
import { CountUp, type CountUpProps } from '#/ui/common/display/CountUp';

interface Props extends Omit<CountUpProps, 'duration' | 'autoAnimating' | 'style'> {
  /** How long it counts, in ms. */
  time?: number;
  style?: TextStyle;
}

/** A green figure that counts up when the page that holds it says so. */
export const CountUpNumber = ({ time, style, ...count }: Props) => (
  <CountUp {...count} duration={time} style={[figure, style]} />
);

const figure = { fontSize: 20, fontWeight: 'bold', color: '#36AA2F' } as const;
