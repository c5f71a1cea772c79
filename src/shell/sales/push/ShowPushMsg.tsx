import { createRef } from 'react';
import type { PushMessage } from '#/platform/host/contract';
import { submitOnce } from '#/shell/common/submitOnce';
import { salesSpms } from '#/telemetry/sales/salesSpms';
import { clickVirtual } from '#/telemetry/sales/tracerEvents';
import { StatusBarHeight } from '#/ui/common/layout/measures';
import type { PopupHandle } from '#/ui/common/popups/mountPopup';
import { DropMsg } from '#/ui/sales/cards/DropMsg';
import { KZModal } from '#/ui/sales/KZModal';
import { openMessage, readMessage } from './openMessage';

/** What reports call the kinds of after-sale messages. */
const afterSaleTypeLabels: Record<string, string> = {
  tuihuotuikuan_shouhoudanclose: '退货退款 售后单被关闭',
  huanhuo_baoxiaoinfo: '换货 报销信息待填写',
  huanhuo_baoxiaoinfo_bohui: '换货 换货信息被驳回',
  huanhuo_baoxiaokuan_success: '换货 报销款到账成功',
  huanhuo_baoxiaokuan_fail: '换货 报销款到账失败',
  buhuo_baoxiaoinfo: '补货 报销信息待填写',
  buhuo_baoxiaoinfo_waitmoney: '补货 补货信息待收款',
  buhuo_baoxiaoinfo_bohui: '补货 补货信息被驳回',
  buhuo_baoxiaokuan_success: '补货 报销款到账成功',
  buhuo_baoxiaokuan_fail: '补货 报销款到账失败',
  peichang_shouhoudanclose: '赔偿  售后单被关闭',
};

/** Lets a message drop in over the page, which stays usable. */
export function ShowPushMsg(message: PushMessage) {
  const extras = readMessage(message);
  if (!extras) return;
  const { afs_type } = extras.params;
  const button_name = afs_type ? afterSaleTypeLabels[afs_type] : '';
  const popup = createRef<PopupHandle>();
  const close = () => popup.current?.onClose();
  const open = submitOnce(() => openMessage(extras, close));

  function press(type: string) {
    const isCancelled = type === 'cancel';
    const { iKnow, dealButton } = salesSpms.pushAlert;
    clickVirtual('ViewVirtualStore', isCancelled ? iKnow : dealButton, { button_name });
    if (isCancelled) close();
    else open();
  }

  KZModal.popupSimple({
    ref: popup,
    maskClosable: false,
    awaysOpacity: true,
    boxPointerEvents: 'box-none',
    maskPointerEvents: 'none',
    offset: StatusBarHeight + 8,
    style: { paddingHorizontal: 8, backgroundColor: '#FFFFFF00' },
    content: <DropMsg showTime={false} item={extras} onPress={(_, type) => press(type)} />,
  });
}
