import { renderSVG } from 'uqr';

/** The address of a picture with a code that scanners can read. */
export function qrCodeUrl(text: string) {
  // Without a size of its own it is cut off where a view with it is captured.
  const picture = renderSVG(text).replace('<svg', '<svg width="400" height="400"');
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
}
