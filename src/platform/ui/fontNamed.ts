/** A font of the phone's, or one that its host brings; texts are drawn in the system's where it is missing. */
export const fontNamed = (name: string) => `${name}, System`;
