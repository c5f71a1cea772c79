import { Text, type TextProps } from 'react-native';

/** A line of text that is drawn smaller where it would be cut off. */
export const FittingText = (props: TextProps) => <Text numberOfLines={1} adjustsFontSizeToFit {...props} />;
