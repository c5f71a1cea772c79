import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { LoginAnswer } from '#/shell/sales/session';
import type { Captcha, Pledge } from './records';

interface Credentials {
  name: string;
  /** Encrypted with the salt that has this index. */
  password: string;
  salt_index: number;
  verify_code_key?: string;
  verify_code_value: string;
}

export const signInOperations = {
  verifyCode: operation<Captcha, void>({ path: '/passport/passport/GetValidateCode', loading: false }),
  /** Checks a photo of the user's face. A refusal that asks for one is answered by sending the request again with it. */
  verifyFace: operation<unknown, { face_image: string }>({ path: '/passport/passport/VerifyFace' }),
  doLogin: operation<LoginAnswer, Credentials>({ path: '/passport/passport/dologinnew' }),
  getClauseInfo: operation<Pledge, { positionId?: Id }>(),
  doReadClause: operation<unknown, { clause_id?: Id; positionId?: Id }>(),
  entryFace: operation<unknown, { face_image: string }>(),
};
