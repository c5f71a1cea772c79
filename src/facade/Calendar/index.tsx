import { useState } from 'react';
import { useBackHandler } from '#/corvel/core/useBackHandler';
import { Popup } from '#/corvel/popup/Popup';
import { isIphoneX } from '#/platform/screen';
import { portal } from '../portal';
import { theme } from '../theme';
import { Calendar as CalendarInPlace, type CalendarProps } from './Calendar';

function CalendarPopup({ onGone, ...calendar }: CalendarProps & { onGone: () => void }) {
  const [visible, setVisible] = useState(true);
  const close = () => setVisible(false);
  useBackHandler(() => {
    close();
    return true;
  }, visible);
  return (
    <Popup
      visible={visible}
      position="bottom"
      duration={200}
      onClose={close}
      onClosed={onGone}
      contentStyle={{ paddingBottom: isIphoneX ? 34 : 0, backgroundColor: theme.$fill_base }}
    >
      <CalendarInPlace mode="month" {...calendar} onClose={close} />
    </Popup>
  );
}

/** Opens a calendar at the bottom; a completed choice closes it. */
function popup(options: CalendarProps) {
  const key = portal.add(<CalendarPopup {...options} onGone={() => portal.remove(key)} />);
}

export const Calendar = Object.assign(CalendarInPlace, { popup });
