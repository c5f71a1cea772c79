import { makeAutoObservable } from 'mobx';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { afterSalesOperations } from '../operations';
import type { ReturnApplication } from '../records';

const { getReturnReason, goodsReturnSubmit } = callsOf(afterSalesOperations);

/** How long what the service has said can be read before the form goes on. */
const READING_MS = 500;

/** The pictures and the reasons of a form for returned goods. */
export class GoodsReturn {
  /** What the form shows: also a picture that is still on its way to the store. */
  shownImages: readonly string[] = [];
  /** What goes into the application, in the same order. */
  storedImages: readonly string[] = [];
  readonly reasons = new Answer(() => getReturnReason(), true);

  constructor() {
    makeAutoObservable(this, { reasons: false }, { autoBind: true });
  }

  show(picture: string) {
    this.shownImages = [...this.shownImages, picture];
  }

  /** The picture that was shown last couldn't be stored. */
  takeBack() {
    this.shownImages = this.shownImages.slice(0, -1);
  }

  store(id: string) {
    this.storedImages = [...this.storedImages, id];
  }

  remove(index: number) {
    const others = (_: string, place: number) => place !== index;
    this.shownImages = this.shownImages.filter(others);
    this.storedImages = this.storedImages.filter(others);
  }

  reset() {
    this.shownImages = [];
    this.storedImages = [];
  }

  async submit(application: ReturnApplication) {
    const { msg } = await goodsReturnSubmit(application);
    if (msg) nativeBridge.showToast(msg);
    await new Promise(resolve => setTimeout(resolve, READING_MS));
  }
}
