import { Image, ImageBackground, StyleSheet } from 'react-native';
import { useThemeProps } from './themed';
import type { FastImageProps } from './types';

/** A picture from the net, which the phone keeps. What it holds is drawn over it. */
export function FastImage(props: FastImageProps) {
  const { children, style, ...rest } = useThemeProps(props);
  if (!children) return <Image {...rest} style={style} />;
  return (
    <ImageBackground {...rest} style={[styles.frame, style]}>
      {children}
    </ImageBackground>
  );
}

FastImage.resizeMode = { contain: 'contain', cover: 'cover', stretch: 'stretch', center: 'center' } as const;

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
