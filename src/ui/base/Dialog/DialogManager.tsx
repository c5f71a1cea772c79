/*
 * Puts dialogs on screen from plain function calls. The static methods forward to one shared
 * instance, created on first use and kept for later calls, so a key given by one call can be used
 * in the next. For a config, createView builds the dialog element and wires its answers to the
 * hide callback it is given.
 */
import type { RefObject } from 'react';
import { type Hidable, type PopupConfig, PopupManagerBase } from '../popup/PopupManagerBase';
import { WithHideComponent } from '../popup/WithHideComponent';
import { Dialog, type DialogProps } from './Dialog';

interface DialogConfig
  extends PopupConfig,
    Pick<
      DialogProps,
      | 'title'
      | 'content'
      | 'options'
      | 'optionsDirection'
      | 'onCancel'
      | 'onConfirm'
      | 'mask'
      | 'maskClosable'
      | 'showClose'
    > {}

const OpenDialog = WithHideComponent(Dialog);

/** Opens dialogs from code. Any press that answers a dialog also closes it. */
export class DialogManager extends PopupManagerBase<DialogConfig> {
  private static instance?: DialogManager;
  override defaultDuaration = 0;

  static getInstance() {
    DialogManager.instance ??= new DialogManager();
    return DialogManager.instance;
  }

  /** Gives the dialog's key, with which it can be changed and hidden. */
  static show(config: DialogConfig = {}) {
    return DialogManager.getInstance().show(config);
  }

  /**
   * An undefined key is dropped here, because passing it on would amount to a plain show.
   */
  static update(key: number | undefined, config: DialogConfig = {}) {
    if (key !== undefined) DialogManager.getInstance().show(config, key);
  }

  static hide(key?: number) {
    DialogManager.getInstance().hide(key);
  }

  static hideAll() {
    DialogManager.getInstance().hideAll();
  }

  protected createView(config: DialogConfig, ref: RefObject<Hidable | null>, hide: () => void) {
    const { title, content, options, optionsDirection, mask, maskClosable, showClose, zIndex } = config;
    // The handler runs before hide, so one that throws leaves the dialog open. A promise it
    // returns is not awaited. Without a handler the press just hides.
    const closing = (answer?: () => void) => () => {
      answer?.();
      hide();
    };
    return (
      <OpenDialog
        ref={ref}
        {...{ title, content, optionsDirection, mask, maskClosable, showClose, zIndex }}
        options={
          Array.isArray(options)
            ? options.map(option => ({ ...option, onPress: closing(option.onPress) }))
            : options
        }
        onConfirm={closing(config.onConfirm)}
        onCancel={closing(config.onCancel)}
        onClose={hide}
      />
    );
  }
}
