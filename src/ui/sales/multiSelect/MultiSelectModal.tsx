import { CStyleSheet, TouchableWithoutFeedback, View } from '../../common/primitives';
import { topHeight } from '../../common/theme/palette';
import { FadingScreen } from '../FadingScreen';
import { MultiSelectView, type MultiSelectViewProps } from './MultiSelectView';

interface MultiSelectModalProps extends MultiSelectViewProps {
  showModal: boolean;
  /** Below the status bar: so much of the page stays in sight. */
  top?: number;
  onClose?: () => void;
}

/** The chooser over the upper half of a page. */
export function MultiSelectModal({ showModal, top = 0, onClose, ...chooser }: MultiSelectModalProps) {
  return (
    <FadingScreen visible={showModal} onClose={onClose}>
      <TouchableWithoutFeedback onPress={onClose}>
        <View style={{ height: topHeight + top }} />
      </TouchableWithoutFeedback>
      <MultiSelectView {...chooser} />
      <TouchableWithoutFeedback onPress={onClose}>
        <View style={styles.dimmed} />
      </TouchableWithoutFeedback>
    </FadingScreen>
  );
}

const styles = CStyleSheet.create({ dimmed: { flex: 1, backgroundColor: '#00000080' } });
