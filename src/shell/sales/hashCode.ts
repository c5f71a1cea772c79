/** Room for the options of one group between two hash codes. */
const STEP = 1000;

/**
 * A whole number for a text, 0 for an empty one. Filters number the options of a group from the hash code of its key on,
 * so the codes of different texts lie far apart.
 */
export function hashCode(text: string) {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    // Larger than any character: texts of two can't collide.
    hash = (hash * 65_599 + text.charCodeAt(index)) % 2 ** 32;
  }
  return hash * STEP;
}
