// An iPhone asks by itself when the camera opens.
export const askCameraPermission = async () => true;
export const askSoundPermission = async () => {};
