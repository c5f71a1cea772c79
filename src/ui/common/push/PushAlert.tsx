import { createRef, type ReactNode, type Ref, type RefObject, useImperativeHandle, useState } from 'react';
import { StatusBarHeight } from '../layout/measures';
import type { PopupHandle } from '../popups/mountPopup';
import { type PopupSimpleViewProps, popupSimple } from '../popups/PopupSimpleView';
import { View } from '../primitives';
import { getPageAndMore, type PushPayload, readPayload } from './payload';

type RenderItem = (message: PushPayload, close: () => void) => ReactNode;

type PanelOptions = Omit<PopupSimpleViewProps, 'ref' | 'content'>;
interface MessageOptions extends PanelOptions {
  renderItem: RenderItem;
}

interface PanelHandle {
  hidden(flag: boolean): void;
}

interface OpenMessage {
  key: string;
  popup: RefObject<PopupHandle | null>;
  panel: RefObject<PanelHandle | null>;
}

/** From the lowest to the top one, which alone can be seen. */
let messages: OpenMessage[] = [];

function Panel({ ref, children }: { ref: Ref<PanelHandle>; children: ReactNode }) {
  const [isHidden, hidden] = useState(false);
  useImperativeHandle(ref, () => ({ hidden }));
  return <View style={isHidden && { display: 'none' }}>{children}</View>;
}

const isShown = (id: unknown) => messages.some(({ key }) => key === String(id));

function forget(message: OpenMessage) {
  const wasOnTop = messages.at(-1) === message;
  messages = messages.filter(other => other !== message);
  if (wasOnTop) PushAlert.showEndMessage();
}

/** Push messages as panels that slide in at the top of the screen, one over the other, while the page stays usable. */
export const PushAlert = {
  getPageAndMore,

  /** Shows a list that begins with the newest message. Only the newest few arrive one after another. */
  show(
    list: readonly unknown[],
    renderItem: RenderItem,
    { maxAnimationCount, ...rest }: PanelOptions & { maxAnimationCount?: number } = {},
  ) {
    const options = { ...rest, renderItem };
    const early = PushAlert.filterMsgs([...list].reverse());
    const count = Number.isInteger(maxAnimationCount) ? Number(maxAnimationCount) : 5;
    const newest = early.splice(Math.max(0, early.length - count));
    for (const message of early) PushAlert.showPushMsg(message, options);
    PushAlert.animateMessages(newest, options);
  },

  showPushMsg(payload: unknown, { renderItem, onAnimationEnd, ...rest }: MessageOptions) {
    const message = readPayload(payload);
    if (!message || isShown(message.global_msg_id)) {
      onAnimationEnd?.(true);
      return;
    }
    const key = String(message.global_msg_id);
    const opened: OpenMessage = { key, popup: createRef(), panel: createRef() };
    messages.push(opened);
    popupSimple({
      maskClosable: false,
      awaysOpacity: true,
      boxPointerEvents: 'box-none',
      maskPointerEvents: 'none',
      offset: StatusBarHeight,
      style: { paddingHorizontal: 8, backgroundColor: '#FFFFFF00' },
      animationDuration: 800,
      ...rest,
      ref: opened.popup,
      content: <Panel ref={opened.panel}>{renderItem(message, () => PushAlert.closeMessage(key))}</Panel>,
      onAnimationEnd(visible) {
        if (visible) PushAlert.hiddenLastMessage();
        else forget(opened);
        onAnimationEnd?.(visible);
      },
    });
  },

  /** Takes one message after another from the list, each when the one before it has arrived. */
  animateMessages(list: unknown[], options: MessageOptions) {
    if (list.length === 0) return;
    PushAlert.showPushMsg(list.shift(), {
      ...options,
      onAnimationEnd(visible) {
        PushAlert.animateMessages(list, options);
        options.onAnimationEnd?.(visible);
      },
    });
  },

  /** The messages that aren't on the screen yet. */
  filterMsgs: <Message,>(list: readonly Message[]) =>
    list.filter(message => !isShown(readPayload(message)?.global_msg_id)),

  closeMessage(id: string | number) {
    const message = messages.find(({ key }) => key === String(id));
    if (!message?.popup.current) return;
    forget(message);
    message.popup.current.onClose();
  },
  closeAllMessage() {
    for (const { key } of messages) PushAlert.closeMessage(key);
  },

  /** Hides all but the top message. */
  hiddenLastMessage() {
    for (const { panel } of messages.slice(0, -1)) panel.current?.hidden(true);
  },
  hiddenAllMessage() {
    for (const { panel } of messages) panel.current?.hidden(true);
  },
  showEndMessage() {
    messages.at(-1)?.panel.current?.hidden(false);
  },
};
