/*
 * Draws the host's dialogs, toast and loading indicator from the phone's state. Nothing is decided
 * here: a press calls the dialog's own `answer` with a key, and the dialog goes when the state no
 * longer lists it. Alerts and sheets share the text line and the button, which turn the app's
 * wishes for looks into inline styles.
 */
import type { CSSProperties } from 'react';
import type { DialogButton, DialogText } from '#/platform/host/contract';
import type { Dialog } from '../phoneState';
import { usePhone } from './usePhone';
import './dialogs.css';

/**
 * An absent or empty text draws nothing, so no gap is left for it. Looks that the app didn't give
 * stay undefined and leave the stylesheet in charge.
 */
function Line({ className, text, look }: { className: string; text?: string; look?: DialogText }) {
  if (!text) return null;
  const { fontSize, color, bold, textAlign, numberOfLines } = look ?? {};
  // Three cases: true gives 600, false gives 400, and undefined sets no weight at all.
  const fontWeight = bold === undefined ? undefined : bold ? 600 : 400;
  // Clamping works only with the box display that the class has to supply. Without a limit, or
  // with 0, `block` replaces that display and the text runs on in full.
  const lines = numberOfLines ? { WebkitLineClamp: numberOfLines } : { display: 'block' };
  return (
    <p className={className} style={{ fontSize, color, fontWeight, textAlign, ...lines }}>
      {text}
    </p>
  );
}

/**
 * Unlike in `Line`, a missing `bold` counts as false here and sets the weight to 400.
 */
function Button({ look, type = 'button', onPress }: ButtonProps) {
  const { name, textColor, backgroundColor, fontSize, bold } = look;
  const style: CSSProperties = { color: textColor, backgroundColor, fontSize, fontWeight: bold ? 600 : 400 };
  return (
    <button type={type} style={style} onClick={onPress}>
      {name}
    </button>
  );
}
/**
 * The look is partial because a sheet's cancel button may come with some of its fields missing.
 */
interface ButtonProps {
  look: Partial<DialogButton>;
  type?: 'button' | 'submit';
  onPress?: () => void;
}

/**
 * A press answers with the button's key. If the dialog asks for a text, its confirm button submits
 * the form instead, and the answer carries the text too. There is no area outside to press, so an
 * alert is left through its buttons or by submitting.
 */
function Alert({ direction = 'row', titleDict, msgDict, buttons = [], asksText, answer }: Dialog) {
  // The key is fixed because submitting, by button or with Enter, means confirming.
  const send = (form: FormData) => answer('confirm', `${form.get('text')}`);
  return (
    <form className="phone-alert" role="alertdialog" aria-label={titleDict?.title} action={send}>
      <div className="phone-alert-text">
        <Line className="phone-title" text={titleDict?.title} look={titleDict} />
        <Line className="phone-message" text={msgDict?.msg} look={msgDict} />
        {/* biome-ignore lint/a11y/noAutofocus: the user opened this dialog to type */}
        {asksText && <input name="text" autoFocus autoComplete="off" aria-label={titleDict?.title} />}
      </div>
      <div className={`phone-buttons ${direction}`}>
        {buttons.map(button => {
          // The submitting button gets no press handler; with one, a single press would answer
          // twice, first without the text and then with it.
          const submits = asksText && button.key === 'confirm';
          return (
            <Button
              key={button.key}
              look={button}
              type={submits ? 'submit' : 'button'}
              onPress={submits ? undefined : () => answer(button.key)}
            />
          );
        })}
      </div>
    </form>
  );
}

/**
 * The cancel button answers with the empty key, the same as a press outside the sheet, so the
 * caller can't tell the two apart. Any key in `cancelDict` is not used.
 */
function Sheet({ titleDict, buttons = [], cancelDict, answer }: Dialog) {
  return (
    <div className="phone-sheet" role="dialog" aria-label={titleDict?.title ?? '请选择'}>
      <div className="phone-buttons column">
        {buttons.map(button => (
          <Button key={button.key} look={button} onPress={() => answer(button.key)} />
        ))}
        <Line className="phone-title" text={titleDict?.title} look={titleDict} />
      </div>
      {cancelDict && (
        <div className="phone-buttons column phone-cancel">
          <Button look={cancelDict} onPress={() => answer('')} />
        </div>
      )}
    </div>
  );
}

/**
 * A toast of a type that is not listed here shows its message without a sign.
 */
const toastSigns: Record<string, string> = { success: '✓', fail: '✕', error: '✕', warning: '!' };

/** The host's alerts, sheets, toast and loading indicator, above everything that the app draws. */
export function Dialogs() {
  // Each part is read on its own, and each selector returns the stored object itself. A selector
  // that built a new object at each call would look like a constant change to React.
  const dialogs = usePhone(state => state.dialogs);
  const toast = usePhone(state => state.toast);
  const loading = usePhone(state => state.loading);
  return (
    <>
      {loading && (
        <div className="phone-catcher">
          <div className="phone-toast" role="status">
            <span className="phone-spinner" />
            {loading.msg}
          </div>
        </div>
      )}
      {dialogs.map(dialog => (
        <div key={dialog.id} className="phone-catcher phone-dim">
          {dialog.kind === 'alert' ? (
            <Alert {...dialog} />
          ) : (
            <>
              <button
                type="button"
                className="phone-outside"
                aria-label="关闭"
                onClick={() => dialog.answer('')}
              />
              <Sheet {...dialog} />
            </>
          )}
        </div>
      ))}
      {toast && (
        <div className="phone-toast phone-passing" role="status">
          {toastSigns[toast.type] && <span className="phone-sign">{toastSigns[toast.type]}</span>}
          {toast.msg}
        </div>
      )}
    </>
  );
}
