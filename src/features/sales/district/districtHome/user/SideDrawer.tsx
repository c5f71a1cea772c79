import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CorvelPopup } from '#/ui/common/popups/CorvelPopup';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** It has slid out, after a press beside it or on the back key. */
  onClose: () => void;
  children: ReactNode;
}

/** A panel that slides in from the left when it is drawn. Taken away by its owner, it is gone at once. */
export function SideDrawer({ onClose, children }: Props) {
  const [isOpen, setOpen] = useState(true);
  return (
    <CorvelPopup
      visible={isOpen}
      position="left"
      duration={200}
      contentStyle={styles.panel}
      onClose={() => setOpen(false)}
      onClosed={onClose}
    >
      {children}
    </CorvelPopup>
  );
}

const styles = StyleSheet.create({
  panel: { width: 240, height: '100%', backgroundColor: colors.white },
});
