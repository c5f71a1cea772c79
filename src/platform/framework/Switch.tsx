import type { SwitchProps } from 'react-native';
import { Switch as WebSwitch } from 'react-native-web';

/** A phone's knob is white as long as nothing colours it. */
export const Switch = ({ thumbColor = '#FFFFFF', ...props }: SwitchProps) => (
  <WebSwitch {...props} thumbColor={thumbColor} />
);
