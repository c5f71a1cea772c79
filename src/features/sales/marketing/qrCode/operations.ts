import { operation } from '#/shell/sales/operation';

export const qrCodeOperations = {
  /** The address where merchants register with the salesperson; the service spells its name like this. */
  getQrcodeValue: operation<{ passoprt_registe_url?: string }, void>(),
};
