import { permission } from './host/permissions';

/** An iPhone asks by itself when the camera opens, but only once: who has refused sees a black picture from then on. */
export const askCameraPermission = async () => (await permission('camera')).result !== '2';
export const askSoundPermission = async () => {};
