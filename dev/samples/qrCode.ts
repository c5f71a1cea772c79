import { renderSVG } from 'uqr';

/** The address of a picture with a code that scanners can read. */
export const qrCodeUrl = (text: string) => `data:image/svg+xml,${encodeURIComponent(renderSVG(text))}`;
