import { Text as FrameworkText } from 'react-native';
import { FittingText as PlatformFittingText } from '#/platform/ui/FittingText';
import { themed } from './themed';
import type { TextProps } from './types';

export const Text = themed<TextProps>(FrameworkText);

/** A line that is drawn smaller where it would be cut off: figures must be read to their end. */
export const FittingText = themed<TextProps>(PlatformFittingText);
