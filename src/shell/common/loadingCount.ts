/** One loading indicator for all open requests: it goes when the last of them has ended. */
export function createLoadingCount(show: () => void, hide: () => void) {
  let open = 0;
  return {
    add() {
      open += 1;
      show();
    },
    remove() {
      open -= 1;
      if (open <= 0) hide();
    },
  };
}
