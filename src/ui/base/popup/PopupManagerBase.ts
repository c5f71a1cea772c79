import { createRef, type ReactElement, type RefObject } from 'react';
import { PortalRef } from './portal';

export interface PopupConfig {
  /** After so many ms the popup hides by itself; 0 leaves it open. */
  duration?: number;
  /** Popups with a higher one lie above the others. */
  zIndex?: number;
  onShow?: () => void;
  onHide?: () => void;
}

/** What a popup's view offers through its reference: to fade or slide out, then call `done`. */
export interface Hidable {
  hide(done: () => void): void;
}

interface Entry<Config> {
  componentRef: RefObject<Hidable | null>;
  config: Config;
  closing?: boolean;
}

/** Opens popups from code that has no place in a page, and closes them by their keys. */
export abstract class PopupManagerBase<Config extends PopupConfig> {
  readonly componentRefMap = new Map<number, Entry<Config>>();
  /** For popups whose config has no `duration`. */
  defaultDuaration?: number;

  /** The popup's view, opened from the start, with the reference given to it; `hide` closes the popup. */
  protected abstract createView(
    config: Config,
    ref: RefObject<Hidable | null>,
    hide: () => void,
  ): ReactElement;

  /** Opens a popup, or changes the open one with this key. Gives its key, or nothing without a portal host. */
  show(config: Config, key?: number) {
    return new Promise<number | undefined>(resolve => {
      setTimeout(() => {
        const shown = this._performShow(config, key);
        if (shown !== undefined && key === undefined) {
          config.onShow?.();
          const duration = config.duration ?? this.defaultDuaration ?? 0;
          if (duration > 0) setTimeout(() => this.hide(shown), duration);
        }
        resolve(shown);
      });
    });
  }

  hide(key?: number) {
    const entry = key === undefined ? undefined : this.componentRefMap.get(key);
    const view = entry?.componentRef.current;
    if (key === undefined || !entry || !view || entry.closing) return;
    entry.closing = true;
    view.hide(() => {
      PortalRef.current?.unmount(key);
      entry.config.onHide?.();
      this._unregisterComponent(key);
    });
  }

  hideAll() {
    for (const key of [...this.componentRefMap.keys()]) this.hide(key);
  }

  private _performShow(config: Config, key?: number) {
    const host = PortalRef.current;
    if (!host) return undefined;
    const open = key === undefined ? undefined : this.componentRefMap.get(key);
    const used = open ? Object.assign(open.config, config) : config;
    const componentRef = open?.componentRef ?? createRef<Hidable>();
    const view = this.createView(used, componentRef, () => this.hide(shown));
    const { zIndex } = used;
    const shown = key ?? host.mount(view, { zIndex });
    if (key !== undefined) host.update(key, view, zIndex);
    this._registerComponent(shown, componentRef, used);
    return shown;
  }

  _registerComponent(key: number, componentRef: Entry<Config>['componentRef'], config: Config) {
    this.componentRefMap.set(key, { ...this.componentRefMap.get(key), componentRef, config });
  }

  _unregisterComponent(key: number) {
    this.componentRefMap.delete(key);
  }
}
