/*
 * Opens toasts, dialogs, action sheets and popovers from rows of small labelled buttons. Tables
 * map a name to what it shows, and the name serves as label, React key and, for dialogs and
 * sheets, as the value that says which one is open. Toasts and DialogManager are called directly
 * and need no state here, while popovers wrap their own opener.
 */
import { type ReactNode, useState } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { ActionSheet, type ActionSheetProps } from '#/ui/base/ActionSheet/ActionSheet';
import type { Placement } from '#/ui/base/core/anchored';
import { Dialog, type DialogProps } from '#/ui/base/Dialog/Dialog';
import { DialogManager } from '#/ui/base/Dialog/DialogManager';
import { Popover } from '#/ui/base/Popover/Popover';
import { PopoverItem } from '#/ui/base/Popover/PopoverItem';
import { Toast } from '#/ui/base/Toast/Toast';
import { Sample } from './Sample';

/**
 * With onPress it is a button of its own. Without it only the label is returned, as in the Popover
 * sample, where a touchable inside would take the press away from the popover around it.
 */
function Opener({ name, onPress }: { name: string; onPress?: () => void }) {
  const label = (
    <Text style={{ paddingVertical: 8, paddingHorizontal: 12, backgroundColor: '#eee', borderRadius: 4 }}>
      {name}
    </Text>
  );
  return onPress ? <TouchableOpacity onPress={onPress}>{label}</TouchableOpacity> : label;
}

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>{children}</View>
);

/**
 * Holds the promise of the last loading toast, so that the separate "done" button can reach the
 * same toast. It lives outside the component and therefore survives renders.
 */
let waiting: Promise<number | undefined> | undefined;

/**
 * The names become the button labels, in the order written here. Press "loading" before "done",
 * since the second works on the toast the first one opened.
 */
const toasts: Record<string, () => void> = {
  msg: () => Toast.msg('已复制到剪贴板'),
  long: () => Toast.msg('当前位置距离仓库超过五百米，请到达装卸区之后再进行签到操作'),
  success: () => Toast.success('提交成功'),
  fail: () => Toast.fail('提交失败，请稍后重试'),
  icon: () => Toast.msg('已收藏', 2000, false, 'center', 'icon_like_filled'),
  top: () => Toast.msg('顶部', 2000, false, 'top'),
  bottom: () => Toast.msg('底部', 2000, false, 'bottom'),
  loading: () => {
    // The promise is stored without waiting for it; "done" waits for the key when it needs it.
    waiting = Toast.loading('加载中', 0);
  },
  done: async () => {
    // Waits if the loading toast has not yet delivered its key. A settled promise gives the same
    // key again, and without an earlier "loading" the key is undefined.
    const key = await waiting;
    await Toast.update(key, { type: 'success', content: '加载完成' });
    // The timer starts only after the update has finished, so the success text gets a full second
    // before the toast is hidden.
    setTimeout(() => Toast.hide(key), 1000);
  },
};

const question = { title: '确认取货', content: '确认后将通知仓库备货，请核对数量后再提交。' };
/**
 * Dialogs and sheets share one open state, so no name may appear in both tables; a shared name
 * would open a dialog and a sheet at once. The entries run from content alone, through preset and
 * custom options, to no options with a close icon.
 */
const dialogs: Record<string, DialogProps> = {
  confirm: { content: '请先到仓库签到' },
  'cancel&confirm': { ...question, options: 'cancel&confirm' },
  stacked: {
    ...question,
    optionsDirection: 'vertical',
    options: [
      { title: '全部取货' },
      { title: '部分取货', titleStyle: { color: '#F45E33' } },
      { title: '取消' },
    ],
  },
  close: { ...question, options: null, showClose: true, style: { paddingBottom: 20 } },
};

/**
 * The sheets go from bare actions, through a title with descriptions, to a list of 20 warehouses
 * numbered 1 to 20, long enough to show how a tall sheet behaves.
 */
const sheets: Record<string, ActionSheetProps> = {
  plain: { actions: [{ title: '拍照' }, { title: '从相册选择' }], footerAction: 'cancel' },
  header: {
    title: '选择送达方式',
    desc: '送达方式会影响客户签收时看到的信息',
    headerAction: 'close',
    actions: [
      { title: '客户本人签收', desc: '需要客户签名' },
      { title: '放置指定位置', desc: '需要拍照' },
    ],
    footerAction: 'confirm',
  },
  long: {
    title: '选择仓库',
    headerAction: 'cancel&confirm',
    actions: Array.from({ length: 20 }, (_, index) => ({ title: `${index + 1} 号仓` })),
    footerAction: 'cancel',
  },
};

/**
 * The position also picks the colour mode: even indexes are light and odd ones dark, so bottomLeft
 * is light, bottom is dark and bottomRight is light again. Reordering the list changes which
 * placement is shown in which mode.
 */
const placements: Placement[] = ['bottomLeft', 'bottom', 'bottomRight', 'topLeft', 'right', 'topRight'];

export default function Dialogs() {
  // Holds the name of the open dialog or sheet, or undefined for none. As it is a single value,
  // opening one closes any other.
  const [open, setOpen] = useState<string>();
  // Serves closing, confirming and cancelling alike. It is passed after the spread entry, so
  // handlers written into the tables would be overridden.
  const close = () => setOpen(undefined);
  return (
    <>
      <Sample name="Toast">
        <Row>
          {Object.entries(toasts).map(([name, show]) => (
            <Opener key={name} name={name} onPress={show} />
          ))}
        </Row>
      </Sample>
      <Sample name="Dialog">
        <Row>
          {Object.entries(dialogs).map(([name, dialog]) => (
            <View key={name}>
              <Opener name={name} onPress={() => setOpen(name)} />
              <Dialog
                {...dialog}
                visible={open === name}
                onClose={close}
                onConfirm={close}
                onCancel={close}
              />
            </View>
          ))}
        </Row>
      </Sample>
      <Sample name="DialogManager">
        <Opener
          name="show"
          onPress={() =>
            DialogManager.show({
              ...question,
              options: 'cancel&confirm',
              // The dialog is shown by a call instead of a visible prop, so the open state above
              // plays no part, and confirming is answered with a toast.
              onConfirm: () => Toast.success('已确认'),
            })
          }
        />
      </Sample>
      <Sample name="ActionSheet">
        <Row>
          {Object.entries(sheets).map(([name, sheet]) => (
            <View key={name}>
              <Opener name={`${name} sheet`} onPress={() => setOpen(name)} />
              <ActionSheet
                {...sheet}
                visible={open === name}
                onClose={close}
                onConfirm={close}
                onCancel={close}
              />
            </View>
          ))}
        </Row>
      </Sample>
      <Sample name="Popover">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 }}>
          {placements.map((placement, index) => (
            <Popover
              key={placement}
              placement={placement}
              mode={index % 2 ? 'dark' : 'light'}
              overlay={[
                <PopoverItem key="scan" icon="icon_camera_outlined" text="扫一扫" />,
                <PopoverItem key="search" icon="icon_search_outlined" text="搜索订单" />,
              ]}
            >
              <Opener name={placement} />
            </Popover>
          ))}
        </View>
      </Sample>
    </>
  );
}
