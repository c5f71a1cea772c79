/*
 * Derives the phone's keyboard from the focus of the browser page: it counts as open while a text
 * field has the focus. Listeners on the document turn changes of focus into events on
 * `DeviceEventEmitter`, where `addListener` subscribes too. A tap beside the field only blurs it,
 * and the hide event then follows from the lost focus.
 */
import type { KeyboardEvent, KeyboardEventName, KeyboardStatic } from 'react-native';
import { DeviceEventEmitter, Keyboard as WebKeyboard } from 'react-native-web';
import { system } from '#dev/simulator/phone';
import { scrollersAround } from './scroll/Scroller';

const FIELD = 'textarea, input:not([type=checkbox], [type=radio], [type=range], [type=file])';

const isField = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLElement && target.matches(FIELD);
const focusedField = () => {
  // Some tests have no screen.
  const element = globalThis.document?.activeElement;
  return element && isField(element) ? element : undefined;
};

/** The browser makes room for its own keyboard, so none covers the page. */
function metrics() {
  const { innerWidth, innerHeight } = window;
  return { screenX: 0, screenY: innerHeight, width: innerWidth, height: 0 };
}

function tell(what: 'Show' | 'Hide') {
  const names: KeyboardEventName[] = [`keyboardDid${what}`];
  // Only iOS hears of the change beforehand, so its `Will` event must go out before the `Did`
  // event.
  if (system === 'ios') names.unshift(`keyboardWill${what}`);
  const event: KeyboardEvent = { duration: 0, easing: 'keyboard', endCoordinates: metrics() };
  for (const name of names) DeviceEventEmitter.emit(name, event);
}

/** A tap that no touchable has handled closes the keyboard, unless the scroll view says otherwise. */
function tap(event: MouseEvent) {
  const field = focusedField();
  const target = event.target as Element;
  if (!field || field.contains(target)) return;
  // One scroll view around the target that doesn't say "always" is enough to close, and one that
  // says nothing counts as such. Outside of scroll views the list is empty and the keyboard stays.
  const closing = scrollersAround(target).some(
    scroller => scroller.props().keyboardShouldPersistTaps !== 'always',
  );
  if (!closing) return;
  // The blur waits until the click has been handled. If the focus has moved elsewhere by then, it
  // is left alone.
  setTimeout(() => {
    if (document.activeElement === field) field.blur();
  });
}

const page = globalThis.document;
page?.addEventListener('focusin', event => {
  // `relatedTarget` is where the focus comes from. Going from one field to the next emits neither
  // a show nor a hide.
  if (isField(event.target) && !isField(event.relatedTarget)) tell('Show');
});
page?.addEventListener('focusout', event => {
  if (isField(event.target) && !isField(event.relatedTarget)) tell('Hide');
});
// Touchables keep the clicks that they handle from going further up.
page?.addEventListener('click', tap);

export const Keyboard: KeyboardStatic = {
  ...WebKeyboard,
  dismiss: () => focusedField()?.blur(),
  isVisible: () => focusedField() !== undefined,
  metrics: () => (focusedField() ? metrics() : undefined),
  addListener: (name, listener) => DeviceEventEmitter.addListener(name, listener),
  removeAllListeners: name => DeviceEventEmitter.removeAllListeners(name),
  listenerCount: name => DeviceEventEmitter.listenerCount(name),
  emit: (name, ...payload) => DeviceEventEmitter.emit(name, ...payload),
};
