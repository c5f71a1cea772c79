import { hideLoadingOnce, showLoadingOnce } from './hostDialogs';

let open = 0;

/** The host's loading indicator, which both apps share: it goes when the last open request has ended. */
export const loading = {
  add() {
    open += 1;
    showLoadingOnce();
  },
  remove() {
    open -= 1;
    if (open <= 0) hideLoadingOnce();
  },
};
