/*
 * Gives each salesperson a registration link that carries their own id, ready to be shown as a QR
 * code.
 */
import { qrCodeOperations } from '#/features/sales/marketing/qrCode/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

export default (): Handlers =>
  salesAnswersTo(qrCodeOperations, {
    getQrcodeValue: (_, { sales_id }) => ({
      passoprt_registe_url: `https://passport.example.com/register?sales=${sales_id}`,
    }),
  });
