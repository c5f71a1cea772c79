import type { Animated as Members } from 'react-native';
import { Animated as WebAnimated } from 'react-native-web';
import animations from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js';
import { FlatList, SectionList } from './scroll/lists';
import { ScrollView } from './scroll/ScrollView';

/** A browser has no native driver; asking for it would only fill the console. */
const inScript = <Config extends object>(config: Config) => ({ ...config, useNativeDriver: false });

const animated = <View>(Original: View) =>
  animations.createAnimatedComponent(Original as never) as unknown as View;

/** Taken from its source, since the packaged `Animated` jumps to the end of every animation in tests. */
export const Animated: typeof Members = {
  ...WebAnimated,
  ...animations,
  FlatList: animated(FlatList),
  ScrollView: animated(ScrollView) as unknown as typeof Members.ScrollView,
  SectionList: animated(SectionList),
  timing: (value, config) => animations.timing(value, inScript(config)),
  spring: (value, config) => animations.spring(value, inScript(config)),
  decay: (value, config) => animations.decay(value, inScript(config)),
  event: (mapping, config) => animations.event(mapping, inScript(config ?? {})),
};
