import { jumpTo } from '#/app/driver/jumpTo';

/** The host's own page for handing goods over to another driver. */
export const openTransferPage = () =>
  jumpTo({ action_type: 'Page', action_content: 'native://VUZI/TransferTask' });
