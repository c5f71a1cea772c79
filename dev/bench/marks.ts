/** The text by which a drawn card is known. */
export const MARK = '确认取件';

/** How many views the app's page holds, as the address tells. */
export const VIEWS = Number(new URLSearchParams(globalThis.location?.search).get('views')) || 2;
