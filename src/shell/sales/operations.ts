import type { Id } from '#/platform/navigation';
import { operation } from './operation';
import type { LoginAnswer, ManageModel } from './session';

export const shellOperations = {
  getUserConfig: operation<{ manage_model?: ManageModel }, { salt_index?: number; positionId?: Id }>({
    asSalesperson: true,
  }),
  passportTicket: operation<LoginAnswer, { passport_ticket: string }>({
    path: '/passport/passport/GetUserInfoByPassportTicket',
  }),
};
