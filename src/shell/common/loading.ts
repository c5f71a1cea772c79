import { isStillWaiting } from '#/platform/presses';
import { hideLoadingOnce, showLoadingOnce } from './hostDialogs';

/** An indicator for answers that come sooner would only flash. */
const PATIENCE_MS = 300;

let open = 0;
interface QuietLoad {
  requests: number;
  /** Whether the user has been told already why it fails. */
  wasTold: boolean;
}

/**
 * What loads without the user having asked for it. It may await other things before its requests, and those don't tell
 * who sends them: a request belongs to the latest load that isn't waiting for an answer already.
 */
const quiet = new Set<QuietLoad>();
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * The host's loading indicator, which both apps share: it comes when the user has to wait, and goes when the last
 * request and upload has ended.
 */
export const loading = {
  /** With a text it comes at once: nobody may go on meanwhile, such as send a form before its photo is there. */
  add(text?: string) {
    open += 1;
    // The list after what he has sent is what the user still waits for.
    if (text || isStillWaiting()) {
      showLoadingOnce(text);
      return;
    }
    timer ??= setTimeout(() => {
      timer = undefined;
      showLoadingOnce();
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
  /**
   * Loads something that the user doesn't wait for: its requests do without the indicator and, where it has failed before,
   * without another word of it.
   */
  async quietly<Answer>(load: () => Promise<Answer>, wasTold = false) {
    const own = { requests: 0, wasTold };
    quiet.add(own);
    try {
      return await load();
    } finally {
      quiet.delete(own);
    }
  },
  /** Sends a request, and tells it what quiet load it belongs to, if the user doesn't wait for its answer. */
  async request<Answer>(send: (quietLoad?: QuietLoad) => Promise<Answer>) {
    const load = [...quiet].reverse().find(({ requests }) => requests <= 0);
    if (!load) return send();
    // What it asks in the same breath is its own as well.
    setTimeout(() => {
      load.requests += 1;
    });
    try {
      return await send(load);
    } finally {
      load.requests -= 1;
    }
  },
};
