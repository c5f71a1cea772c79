/** The browser makes room for its own keyboard. */
export const useKeyboardRoom = () => 0;
