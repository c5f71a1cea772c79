import { operation } from '#/shell/sales/operation';

export const invitationOperations = {
  getInviterCode: operation<{ inviteCode?: string }, void>(),
  getweixinInviteQRCodeUrl: operation<{ qr_code_url?: string }, void>(),
  getInvitePoster: operation<{ invite_poster?: string }, void>(),
  /** The ways of inviting that the salesperson may use, in their order. */
  getInviteToolLists: operation<{ tool_list?: { key: string | number }[] }, void>(),
};
