/** The title that a link carries, which its sender may have encoded. */
export function pageTitle(title: string | undefined, fallback: string) {
  try {
    return decodeURI(title || fallback);
  } catch {
    // Not encoded: a title may have a "%" of its own.
    return title;
  }
}
