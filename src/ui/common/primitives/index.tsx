import type { ReactNode } from 'react';
import {
  ActivityIndicator as FrameworkActivityIndicator,
  Image as FrameworkImage,
  ImageBackground as FrameworkImageBackground,
  ScrollView as FrameworkScrollView,
  SectionList as FrameworkSectionList,
  StyleSheet as FrameworkStyleSheet,
  TextInput as FrameworkTextInput,
  View as FrameworkView,
} from 'react-native';
import { GestureScrollView } from '#/platform/ui/gestures';
import { useKeyboardImperativeHandleRef } from '#/platform/ui/useKeyboardImperativeHandleRef';
import type { ThemeStyle } from '../theme/resolve';
import { themed, useThemeProps } from './themed';
import type * as Props from './types';

export {
  DeviceEventEmitter,
  Dimensions,
  Modal,
  Platform,
  StatusBar,
  type StyleProp,
  StyleSheet,
} from 'react-native';
export { Clipboard } from '#/platform/ui/clipboard';
export type { ImageStyle, TextStyle, ThemeStyle, ViewStyle } from '../theme/resolve';
export { FastImage } from './FastImage';
export { FlatList, useKeptRows } from './FlatList';
export { RefreshControl } from './RefreshControl';
export { FittingText, Text } from './Text';
export { TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from './touchables';
export type * from './types';
export { useThemeProps };

const { flatten, hairlineWidth, absoluteFill } = FrameworkStyleSheet;

/** Style maps whose values may name values of the theme: they are replaced when an element is drawn. */
export const CStyleSheet = {
  create: <Styles extends Record<string, ThemeStyle>>(styles: Styles & Record<string, ThemeStyle>): Styles =>
    styles,
  flatten,
  hairlineWidth,
  absoluteFill,
  absoluteFillObject: absoluteFill,
};

export const View = themed<Props.ViewProps>(FrameworkView);
export const ScrollView = themed<Props.ScrollViewProps>(FrameworkScrollView);
/** Shares the finger with what lies around it, so that a strip scrolls sideways inside a list. */
export const GHScrollView = themed<Props.ScrollViewProps>(GestureScrollView);
export const SectionList = themed(FrameworkSectionList) as <Item, Section>(
  props: Props.SectionListProps<Item, Section>,
) => ReactNode;
export const Image = themed<Props.ImageProps>(FrameworkImage);
export const ImageBackground = themed<Props.ImageBackgroundProps>(FrameworkImageBackground);
const ThemedTextInput = themed<Props.TextInputProps>(FrameworkTextInput);
export const TextInput = ({ ref, ...props }: Props.TextInputProps) => (
  <ThemedTextInput
    placeholderTextColor="$text_color_hint"
    {...props}
    ref={useKeyboardImperativeHandleRef(ref)}
  />
);
export const ActivityIndicator = themed<Props.ActivityIndicatorProps>(FrameworkActivityIndicator);
