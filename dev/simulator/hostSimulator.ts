import { emit } from '#/platform/events';
import type { Coordinate, Place } from '#/platform/host/contract';
import { calls } from './calls';
import { openPage } from './openPage';
import { phoneState, setOption } from './phoneState';
import { back, background, showTab, start } from './services/containers';
import { nearestPlace } from './services/location';
import { pressCard, pushMessage, receiveChat } from './services/messages';
import { nextPhoto } from './services/photos';
import { scan } from './services/scanner';
import { store } from './services/storage';

/** Presses the button with this key in the dialog on top; the empty key dismisses the dialog. */
function answerDialog(key: string) {
  const dialog = phoneState.get().dialogs.at(-1);
  if (!dialog) throw new Error('No dialog is open');
  const keys = (dialog.buttons ?? []).map(button => button.key);
  if (key && !keys.includes(key))
    throw new Error(`The dialog has no button "${key}", only ${keys.join(', ')}`);
  dialog.answer(key);
}

function say(text: string) {
  const dialog = phoneState.get().dialogs.at(-1);
  if (dialog?.asksText) dialog.answer('confirm', text);
  else emit('SpeechRecognitionEnd', { param: { recognizedStr: text } });
}

/** All that people, through the panel, and tests can do with the phone. */
export const hostSimulator = {
  start,
  openPage,
  showTab,
  back,
  background,
  scan,
  say,
  answerDialog,
  nextPhoto,
  push: pushMessage,
  receiveChat,
  pressCard,
  calls,
  emit,
  /** Puts the phone somewhere; what the point doesn't tell is taken from the nearest sample place. */
  setPosition: (point: Coordinate & Partial<Place>) =>
    setOption('position', { ...nearestPlace(point), ...point }),
  /** Begins (1) or ends (0) a phone call. */
  call: (telState: 0 | 1) => emit('TelState', { param: { telState } }),
  screenshot() {
    emit('didTakeScreenshot');
    emit('CRM_BIRDGE_EVENT', { name: 'NATIVE_SCREEN_SHOTS' });
  },
  set: setOption,
  store,
  state: phoneState.get,
  watch: phoneState.watch,
};

declare global {
  interface Window {
    hostSimulator: typeof hostSimulator;
  }
}
