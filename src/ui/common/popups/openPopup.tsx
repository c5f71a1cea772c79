import { type ReactElement, useState } from 'react';
import { portal } from './portal';

interface PopupState {
  visible: boolean;
  onClose: () => void;
  /** The closing animation has ended. */
  onClosed: () => void;
}

interface OpenPopupProps {
  render: (popup: PopupState) => ReactElement;
  onClosed: () => void;
}

function OpenPopup({ render, onClosed }: OpenPopupProps) {
  const [visible, setVisible] = useState(true);
  const onClose = () => setVisible(false);
  return render({ visible, onClose, onClosed });
}

/** Opens a popup from code, for as long as there is anything to see of it. */
export function openPopup(render: OpenPopupProps['render']) {
  const key = portal.add(<OpenPopup render={render} onClosed={() => portal.remove(key)} />);
}
