import { forgetForms } from './keptForm';
import { nativeBridge } from './nativeBridge';

/** For who wishes it. A session that has run out leaves the forms that were being filled in; this leaves none. */
export function signOut() {
  forgetForms();
  nativeBridge.showLogin();
}
