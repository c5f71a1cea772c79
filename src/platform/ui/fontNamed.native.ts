/** Phones look for a single font, and by themselves take the system's where it is missing. */
export const fontNamed = (name: string) => name;
