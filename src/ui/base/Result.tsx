import type { ReactElement } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from './Button';
import type { ThemeNew } from './theme';
import { useStyleNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const createStyles = (theme: ThemeNew) => ({
  wrapper: { flex: 1, alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
  innerWrapper: { width: 280, alignItems: 'center' } satisfies ViewStyle,
  messageStyle: {
    fontSize: theme.font_size,
    lineHeight: theme.font_size_line_height,
    color: theme.text_color_sub,
    marginTop: 30,
  },
  btnStyle: { marginTop: 30 },
});

interface ResultProps {
  /** Drawn instead of the image. */
  img?: ReactElement;
  imgSource?: ImageProps['source'];
  /** Stands in for the image until it is there. */
  defaultImgSource?: ImageProps['defaultSource'];
  imgSize?: number;
  message?: string;
  messageLine?: number;
  showButton?: boolean;
  buttonText?: string;
  buttonType?: ButtonProps['type'];
  onButtonPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** What a page shows when it is empty or done: a picture, a message and a button, a little above the middle. */
export function Result({ imgSize = 120, messageLine = 1, ...props }: ResultProps) {
  const styles = useStyleNew(createStyles, props.styles);
  const size = { width: imgSize, height: imgSize };
  return (
    <View style={[styles.wrapper, props.style]}>
      <View style={styles.innerWrapper}>
        {props.img ??
          (props.imgSource && (
            <Image source={props.imgSource} defaultSource={props.defaultImgSource} style={size} />
          ))}
        {Boolean(props.message) && (
          <Text numberOfLines={messageLine} style={styles.messageStyle}>
            {props.message}
          </Text>
        )}
        {props.showButton && (
          <Button type={props.buttonType} style={styles.btnStyle} onPress={props.onButtonPress}>
            {props.buttonText}
          </Button>
        )}
      </View>
      <View style={own.raise} />
    </View>
  );
}

const own = StyleSheet.create({ raise: { height: '10%' } });
