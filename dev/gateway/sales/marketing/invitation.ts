/*
 * Serves the invitation tools: a code, a QR code, a poster and a tool list. Code and QR code are
 * derived from the signed-in salesperson's id, not from the request.
 */
import { invitationOperations } from '#/features/sales/marketing/invitation/operations';
import config from '#config';
import { qrCodeUrl } from '#dev/samples/qrCode';
import { type Handlers, salesAnswersTo } from '../../sample';

const poster = `${config.IMG_PREFIX}/invitation/invitation.png`;
/**
 * The registration link carries this same code, so both must change together: 60101 gives K60101.
 */
const codeOf = (salesId: number) => `K${salesId}`;
const registrationOf = (salesId: number) => `https://shop.example.com/register?iv=${codeOf(salesId)}`;

export default (): Handlers =>
  salesAnswersTo(invitationOperations, {
    getInviterCode: (_, { sales_id }) => ({ inviteCode: codeOf(sales_id) }),
    getweixinInviteQRCodeUrl: (_, { sales_id }) => ({ qr_code_url: qrCodeUrl(registrationOf(sales_id)) }),
    getInvitePoster: () => ({ invite_poster: poster }),
    getInviteToolLists: () => ({ tool_list: [2, 0, 3, 1].map(key => ({ key })) }),
  });

export const sampleParams = {
  ViewCommonPosterPage: {
    bgImgUrl: poster,
    qrCodeUrl: qrCodeUrl(registrationOf(60101)),
  },
};
