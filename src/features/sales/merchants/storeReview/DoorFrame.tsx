import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** The address of the photo. */
  photo?: string;
  /** Lies over the photo. */
  children?: ReactNode;
}

/** The place for the photo of a store's door. */
export const DoorFrame = ({ photo, children }: Props) => (
  <View style={styles.frame}>
    {Boolean(photo) && <FastImage source={{ uri: photo }} style={StyleSheet.absoluteFill} />}
    {children}
  </View>
);

/** What to press for a photo; the frame around it takes the press. */
export const CameraMark = ({ text }: { text: string }) => (
  <View style={styles.camera}>
    <CommonIcon name="ic_camera" size={20} color={colors.white} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  frame: {
    aspectRatio: 105 / 83,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.silver,
    borderRadius: 4,
    overflow: 'hidden',
  },
  camera: {
    width: 66,
    height: 66,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 33,
    backgroundColor: 'rgba(48, 199, 144, .8)',
  },
  text: { fontSize: 12, color: colors.white },
});
