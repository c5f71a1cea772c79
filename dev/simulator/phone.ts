/** The simulated phone, as the page's address describes it; fixed while the page is open. */
const query = new URLSearchParams(globalThis.location?.search);

export const system = query.get('os') === 'ios' ? 'ios' : 'android';
export const pixelRatio = Number(query.get('ratio')) || 3;
export const hasNotch = query.get('notch') !== 'no';
/** Height of the strip with clock and battery, in layout units. */
export const statusBarHeight = system === 'ios' ? (hasNotch ? 44 : 20) : 24;
