import { operation } from '#/shell/sales/operation';
import type { LoginAnswer } from '#/shell/sales/session';
import type { Captcha, Pledge } from './records';

export const signInOperations = {
  verifyCode: operation<Captcha>({ path: '/passport/passport/GetValidateCode', loading: false }),
  doLogin: operation<LoginAnswer>({ path: '/passport/passport/dologinnew' }),
  getClauseInfo: operation<Pledge>(),
  doReadClause: operation(),
  messageDeviceBind: operation({ loading: false }),
  entryFace: operation(),
};
