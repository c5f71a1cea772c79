import { useState } from 'react';
import { Platform, Text, type TextProps } from 'react-native';

/** A line of text that is drawn smaller where it would be cut off. */
export function FittingText({ numberOfLines = 1, ...props }: TextProps) {
  // Android draws it smaller even where it would fit, so it is only asked to once the text has turned out too long.
  const [isTooLong, setTooLong] = useState(Platform.OS === 'ios');
  return isTooLong ? (
    <Text {...props} numberOfLines={numberOfLines} adjustsFontSizeToFit />
  ) : (
    <Text
      {...props}
      onTextLayout={({ nativeEvent: { lines } }) => lines.length > numberOfLines && setTooLong(true)}
    />
  );
}
