import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoView } from '#/platform/ui/VideoView';
import type { VideoViewProps } from '#/platform/ui/videoContract';
import { colors } from '#/ui/common/theme/colors';

interface Props extends Pick<VideoViewProps, 'uri' | 'leavesSound'> {
  size: number;
  /** Over the picture. */
  children?: ReactNode;
}

/** The first picture of a video. */
export const VideoTile = ({ size, children, ...video }: Props) => (
  <View pointerEvents="none" style={[styles.tile, { width: size, height: size }]}>
    <VideoView isPreview {...video} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  tile: { borderRadius: 4, overflow: 'hidden', backgroundColor: colors.lightGrey },
});
