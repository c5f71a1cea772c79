import { hideLoadingOnce, showLoadingOnce } from './hostDialogs';

let open = 0;
let isQuiet = false;

/** The host's loading indicator, which both apps share: it goes when the last request and upload has ended. */
export const loading = {
  /** The text shows unless the indicator is there already. */
  add(text?: string) {
    open += 1;
    showLoadingOnce(text);
  },
  remove() {
    open -= 1;
    if (open <= 0) hideLoadingOnce();
  },
  /** Shows the indicator until the work has ended. */
  async during<Result>(work: Promise<Result>) {
    loading.add();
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
