import { phoneState } from './phoneState';

/** Lets requests fail while the phone has no network. */
export function cutRequestsWhenOffline() {
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    if (phoneState.get().options.network !== 'none') send.call(this, body);
    else setTimeout(() => this.dispatchEvent(new ProgressEvent('error')));
  };
}
