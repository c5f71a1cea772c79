import type { ComponentProps, MouseEvent } from 'react';
import { View } from 'react-native';
import { touched } from '../presses';

/** A browser decides by itself which of two nested scroll views a finger moves. */
export { ScrollView as GestureScrollView } from 'react-native';

/** Controls keep their clicks to themselves. */
const restOfClicks = { onClick: ({ nativeEvent }: MouseEvent) => touched(nativeEvent) };

export const GestureRoot = (props: ComponentProps<typeof View>) => <View {...props} {...restOfClicks} />;
