import type { NavigationButton } from '#/shell/driver/widgets/NavigationIconView';

/** Opens the host's own page for handing goods over to another driver. */
export const transferButton: NavigationButton = {
  type: 'whiteTransfer',
  name: '转交任务',
  actionType: 'page',
  actionContent: 'native://VUZI/TransferTask',
};
