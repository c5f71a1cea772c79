import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';

/** A figure with what follows it, or nothing where there is no figure. */
export const joined = (figure: Id | undefined, unit = '') => (isEmpty(figure) ? '' : `${figure}${unit}`);

/** Descriptions are often spoken or typed in haste, with blanks and empty lines in them. */
export const withoutBlanks = (text = '') => String(text).replace(/\s/g, '');
