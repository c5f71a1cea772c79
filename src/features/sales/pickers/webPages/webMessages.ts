import { fromJson } from '#/platform/functions';
import { salesWebOrigin } from '#/shell/sales/webAddress';

interface WebRequest {
  action?: string;
  payload?: { callbackFunc?: string };
}

/** What a web page asks for; nothing when the text is of another kind. */
export const readMessage = (text: string) => fromJson<WebRequest>(text) ?? {};

/**
 * A script that gives the web page an answer: to its function of that name, or as a message. The web view may have gone on
 * to another host since the question, so the script looks where it runs. All that comes from outside is in it as data.
 */
export function answerScript(action: string, answer: object, callbackFunc?: string) {
  const message = { data: JSON.stringify({ action, payload: answer }), bubbles: true };
  const deliver = callbackFunc
    ? `var receive = window[${JSON.stringify(String(callbackFunc))}];
       if (typeof receive === 'function') receive(${JSON.stringify(answer)});`
    : `document.dispatchEvent(new MessageEvent('message', ${JSON.stringify(message)}));`;
  return `(function () {
    if (location.origin !== ${JSON.stringify(salesWebOrigin)}) return;
    ${deliver}
  })();`;
}
