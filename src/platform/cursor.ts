/**
 * Where the cursor belongs when a page has made another text of the typed one: behind the characters that were before
 * it, whatever blanks between groups of digits have come or gone.
 */
export function cursorIn(text: string, typedBefore: string) {
  let place = 0;
  for (const character of typedBefore) {
    const next = character === ' ' ? place : text.length - text.slice(place).trimStart().length;
    // Fields for numbers take a comma for a point.
    const isPoint = /[,，。]/.test(character) && text[next] === '.';
    if (isPoint || text.startsWith(character, next)) place = next + character.length;
    // Another number has taken the place of the typed one.
    else if (/\d/.test(character)) return text.length;
  }
  return place;
}
