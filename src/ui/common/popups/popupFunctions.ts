import { alert } from './ModalAlertView';
import { operation } from './ModalOperationView';
import { popupM } from './PopupCardView';
import { popup } from './PopupSheetView';
import { popupSimple } from './PopupSimpleView';
import { prompt } from './prompt';

/** What the `KZModal` of every app opens. */
export const popupFunctions = { alert, prompt, operation, popup, popupM, popupSimple };
