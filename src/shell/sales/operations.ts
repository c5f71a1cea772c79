import { operation } from './operation';
import type { LoginAnswer, ManageModel } from './session';

export const shellOperations = {
  getUserConfig: operation<{ manage_model?: ManageModel }>({ asSalesperson: true }),
  passportTicket: operation<LoginAnswer>({ path: '/passport/passport/GetUserInfoByPassportTicket' }),
};
