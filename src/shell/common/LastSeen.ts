/**
 * Holds what a list or an answer has brought for each choice beyond the life of its page. Opened again, the page shows
 * it until the new answer is here, and the user needn't wait for that.
 */
export interface LastSeen {
  of: (choice: unknown) => unknown;
  keep: (choice: unknown, shown: unknown) => void;
}
