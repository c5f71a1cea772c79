/*
 * Shows one video in a modal over the whole window, with a button above it to close. The video
 * view gets no preview flag, so it plays with sound and controls.
 */
import { Modal, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { statusBarHeight } from '../screen';
import { VideoView } from './VideoView';

interface Props {
  uri: string;
  /** The button above the video, or the phone's back key. */
  onClose: () => void;
}

/** Plays a video over the whole window. */
export const VideoViewer = ({ uri, onClose }: Props) => (
  <Modal animationType="fade" statusBarTranslucent onRequestClose={onClose}>
    <View style={styles.window}>
      <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.close} onPress={onClose}>
        <Text style={styles.closeText}>关闭</Text>
      </TouchableOpacity>
      <View style={styles.video}>
        <VideoView uri={uri} />
      </View>
    </View>
  </Modal>
);

/**
 * The modal reaches under the status bar, so the padding keeps the button clear of it. The video's
 * box takes the remaining height, which the player inside fills.
 */
const styles = StyleSheet.create({
  window: { flex: 1, paddingTop: statusBarHeight, backgroundColor: '#000000' },
  close: { alignSelf: 'flex-end', padding: 16 },
  closeText: { fontSize: 16, lineHeight: 20, color: '#FFFFFF' },
  video: { flex: 1, marginBottom: 34 },
});
