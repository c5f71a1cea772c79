import { hideLoadingOnce, showLoadingOnce } from './hostDialogs';

/** An indicator for answers that come sooner would only flash. */
const PATIENCE_MS = 300;

let open = 0;
let isQuiet = false;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * The host's loading indicator, which both apps share: it comes when the user has to wait, and goes when the last
 * request and upload has ended.
 */
export const loading = {
  /** The text shows unless the indicator is there, or about to come, already. */
  add(text?: string) {
    open += 1;
    timer ??= setTimeout(() => {
      timer = undefined;
      showLoadingOnce(text);
    }, PATIENCE_MS);
  },
  remove() {
    open -= 1;
    if (open > 0) return;
    clearTimeout(timer);
    timer = undefined;
    hideLoadingOnce();
  },
  /** Shows the indicator until the work has ended. */
  async during<Result>(work: Promise<Result>, text?: string) {
    loading.add(text);
    try {
      return await work;
    } finally {
      loading.remove();
    }
  },
  /** Requests that the step begins at once do without the indicator: the user waits for none of them. */
  quietly<Answer>(step: () => Answer): Answer {
    isQuiet = true;
    try {
      return step();
    } finally {
      isQuiet = false;
    }
  },
  get isQuiet() {
    return isQuiet;
  },
};
