/*
 * Draws the opening picture with its animated start button, which also serves as the screen to
 * look at while there is no report to open.
 */
import { CStyleSheet, FastImage, TouchableOpacity } from '#/ui/common/primitives';
import { PicturePage, picture, SCALE } from './PicturePage';

/**
 * Without `onPress` the cover looks the same but is disabled, so a press does nothing.
 */
export function CoverPage({ onPress }: { onPress?: () => void }) {
  return (
    <PicturePage image="page_10">
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="开始"
        activeOpacity={1}
        disabled={!onPress}
        style={styles.cover}
        onPress={onPress}
      >
        <FastImage source={picture('page_1_button_bg')} style={styles.button}>
          <FastImage source={picture('page_1_button', 'gif')} style={styles.button} />
        </FastImage>
      </TouchableOpacity>
    </PicturePage>
  );
}

const styles = CStyleSheet.create({
  cover: { flex: 1, alignItems: 'center', paddingTop: 499 * SCALE },
  button: { width: 221 * SCALE, height: 154 * SCALE },
});
