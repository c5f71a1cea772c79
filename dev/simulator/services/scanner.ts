import { phoneState } from '../phoneState';
import { askText } from './dialogs';

/** Takes a code, or tells with false that it doesn't scan now. */
type Reader = (code: string) => boolean;
const readers = new Set<Reader>();

/** Offers every code in front of the camera until the returned function is called. */
export function onCode(reader: Reader) {
  readers.add(reader);
  return () => {
    readers.delete(reader);
  };
}

/** Holds a code before the camera and tells whether anything scanned it. */
export function scan(code: string) {
  const dialog = phoneState.get().dialogs.at(-1);
  if (dialog?.asksText) dialog.answer('confirm', code);
  return dialog?.asksText || [...readers].reverse().some(reader => reader(code));
}

export const scanBarcode = () => askText('扫描条码');
