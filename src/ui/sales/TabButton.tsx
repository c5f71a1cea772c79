import { TouchableOpacity, type TouchableOpacityProps } from '../common/primitives';

/** One of several buttons side by side, of which one is active. */
export const TabButton = ({ isActive, ...touchable }: TouchableOpacityProps & { isActive: boolean }) => (
  <TouchableOpacity role="tab" aria-selected={isActive} activeOpacity={1} {...touchable} />
);
