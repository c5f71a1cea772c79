import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoView } from '#/platform/ui/VideoView';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** The address of the video. */
  uri: string;
  size: number;
  /** Over the picture. */
  children?: ReactNode;
}

/** The first picture of a video. */
export const VideoTile = ({ uri, size, children }: Props) => (
  <View pointerEvents="none" style={[styles.tile, { width: size, height: size }]}>
    <VideoView isPreview uri={uri} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  tile: { borderRadius: 4, overflow: 'hidden', backgroundColor: colors.lightGrey },
});
