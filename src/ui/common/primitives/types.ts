import type { ReactNode, Ref } from 'react';
import type * as Framework from 'react-native';
import type { StyleProp } from 'react-native';
import type { ImageStyle, TextStyle, ViewStyle } from '../theme/resolve';

/** The framework's properties, with tokens allowed in the styles. */
type Themed<Props, Style, Element> = Omit<Props, 'style' | 'contentContainerStyle'> & {
  style?: StyleProp<Style>;
  ref?: Ref<Element>;
};
type ThemedScroll<Props, Element> = Themed<Props, ViewStyle, Element> & {
  contentContainerStyle?: StyleProp<ViewStyle>;
};

export type ViewProps = Themed<Framework.ViewProps, ViewStyle, Framework.View>;
export type TextProps = Themed<Framework.TextProps, TextStyle, Framework.Text>;
export type TextInputProps = Themed<Framework.TextInputProps, TextStyle, Framework.TextInput>;
export type ImageProps = Themed<Framework.ImageProps, ImageStyle, Framework.Image>;
export type ImageBackgroundProps = Themed<
  Framework.ImageBackgroundProps,
  ViewStyle,
  Framework.ImageBackground
>;
export type FastImageProps = Omit<ImageProps, 'ref' | 'children'> & { children?: ReactNode };
export type TouchableOpacityProps = Themed<Framework.TouchableOpacityProps, ViewStyle, Framework.View>;
export type TouchableHighlightProps = Themed<Framework.TouchableHighlightProps, ViewStyle, Framework.View>;
export type RefreshControlProps = Themed<Framework.RefreshControlProps, ViewStyle, Framework.RefreshControl>;
export type ActivityIndicatorProps = Themed<
  Framework.ActivityIndicatorProps,
  ViewStyle,
  Framework.ActivityIndicator
>;
export type ScrollViewProps = ThemedScroll<Framework.ScrollViewProps, Framework.ScrollView>;
export type FlatListProps<Item> = ThemedScroll<Framework.FlatListProps<Item>, Framework.FlatList<Item>>;
export type SectionListProps<Item, Section> = ThemedScroll<
  Framework.SectionListProps<Item, Section>,
  Framework.SectionList<Item, Section>
>;
