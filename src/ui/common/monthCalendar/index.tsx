import { bottomHeight } from '#/platform/screen';
import { Popup } from '#/ui/base/popup/Popup';
import { openPopup } from '../popups/openPopup';
import { theme } from '../theme/plainTheme';
import { Calendar as CalendarInPlace, type CalendarProps } from './Calendar';

const contentStyle = { paddingBottom: bottomHeight, backgroundColor: theme.$fill_base };

/** Opens a calendar at the bottom; a completed choice closes it. */
const popup = (options: CalendarProps) =>
  openPopup(state => (
    <Popup {...state} position="bottom" duration={200} contentStyle={contentStyle}>
      <CalendarInPlace mode="month" {...options} onClose={state.onClose} />
    </Popup>
  ));

export const Calendar = Object.assign(CalendarInPlace, { popup });
