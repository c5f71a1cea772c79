import { makeAutoObservable, runInAction } from 'mobx';
import { isEmpty } from '#/platform/functions';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { clueOperations } from '../operations';
import type { ClueContact, ClueRecord } from './records';

const calls = callsOf(clueOperations);

/** One store that may become a merchant. What the service refuses rejects, after the salesperson has seen why. */
export class ClueStore {
  info: ClueRecord = {};
  contacts: ClueContact[] = [];

  constructor(readonly poiId: number | string) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  private get id() {
    return { poi_id: this.poiId };
  }

  async load() {
    const info = await calls.getPoiV2(this.id);
    runInAction(() => {
      this.info = info;
    });
    return info;
  }

  async loadContacts() {
    const contacts = await calls.listContact(this.id);
    runInAction(() => {
      this.contacts = contacts;
    });
  }

  /** What was changed just now is stored, also when this fails. */
  private reloadContacts() {
    return this.loadContacts().catch(reportFault);
  }

  /** Adds a contact, or changes the one with its id. The first one is whom the store belongs to. */
  async saveContact(contact: ClueContact) {
    if (isEmpty(contact.id)) {
      await this.loadContacts();
      await calls.addContact({ ...contact, ...this.id, is_master: isEmpty(this.contacts) ? 1 : 0 });
    } else await calls.updateContact({ ...contact, ...this.id });
    await this.reloadContacts();
  }

  async deleteContact({ id }: ClueContact) {
    await calls.delContact({ id });
    await this.reloadContacts();
  }

  async update(fields: Partial<ClueRecord>) {
    await calls.updatePoi({ ...fields, ...this.id });
    await this.load().catch(reportFault);
  }
}
