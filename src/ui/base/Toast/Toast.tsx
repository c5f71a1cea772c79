/*
 * Offers toasts through static calls that all end in one shared manager. The calls by type fix the
 * type and pass the rest on to `show`, which packs its arguments into a config for the base class.
 * `createView` turns such a config into the content on the screen.
 */
import type { RefObject } from 'react';
import { type Hidable, type PopupConfig, PopupManagerBase } from '../popup/PopupManagerBase';
import { ToastContent, type ToastContentProps, type ToastType } from './ToastContent';

type Shown = Pick<ToastContentProps, 'content' | 'type' | 'icon' | 'position' | 'mask'>;

interface ToastConfig extends PopupConfig, Shown {}

/**
 * `Toast` is read only when the returned function is called. That matters because `ofType` itself
 * already runs while the class is still being set up. The two undefined arguments stand in the
 * places of `onShow` and `onHide`.
 */
const ofType =
  (type: ToastType) =>
  (
    content?: string,
    duration?: number,
    mask?: boolean,
    position?: Shown['position'],
    icon?: Shown['icon'],
    zIndex?: number,
  ) =>
    Toast.show(content, duration, mask, position, icon, type, undefined, undefined, zIndex);

/** Short messages over the page. Each is shown at once, for three seconds unless a duration is given. */
export class Toast extends PopupManagerBase<ToastConfig> {
  /**
   * Made at the first use. With a single instance, `hide` and `hideAll` reach the toasts that
   * `show` has made.
   */
  private static instance?: Toast;
  override defaultDuaration = 3000;

  static getInstance() {
    Toast.instance ??= new Toast();
    return Toast.instance;
  }

  static msg = ofType('message');
  static success = ofType('success');
  static fail = ofType('fail');
  static loading = ofType('loading');

  /** Gives the toast's key, with which it can be changed and hidden. */
  static show(
    content?: string,
    duration?: number,
    mask?: boolean,
    position?: Shown['position'],
    icon?: Shown['icon'],
    type?: ToastType,
    onShow?: () => void,
    onHide?: () => void,
    zIndex?: number,
  ) {
    const config = { content, duration, mask, position, icon, type, onShow, onHide, zIndex };
    return Toast.getInstance().show(config);
  }

  /**
   * Shows the new config under the old key. The key is compared with undefined, so a key of 0 is
   * valid; without a key or a config nothing is shown and the result is undefined.
   */
  static update(key?: number, config?: ToastConfig) {
    return key !== undefined && config ? Toast.getInstance().show(config, key) : undefined;
  }

  static hide(key?: number) {
    Toast.getInstance().hide(key);
  }

  static hideAll() {
    Toast.getInstance().hideAll();
  }

  protected createView(config: ToastConfig, ref: RefObject<Hidable | null>) {
    return <ToastContent {...config} ref={ref} style={{ zIndex: config.zIndex }} />;
  }
}
