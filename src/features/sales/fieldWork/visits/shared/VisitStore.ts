import { makeAutoObservable, reaction, runInAction } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { clueOf } from '#/features/sales/merchants/clues/shared/clue';
import { isEmpty, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { reportFault } from '#/shell/common/reportFault';
import { Doubt } from '#/shell/common/sendOnce';
import { callsOf } from '#/shell/sales/feature';
import { keptForm } from '#/shell/sales/keptForm';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { checkGPS, currentPosition } from '#/shell/sales/position';
import { merchantTasks } from '../../tasks/shared/MerchantTasks';
import { visitOperations } from '../operations';
import type { AccompanyingManager, VisitContact } from './records';
import { accompanyingFields, emptyForm, hasInput, missingInput, type VisitForm } from './VisitForm';

const calls = callsOf(visitOperations);

/** By the code that the service answers. */
const addressRights: Record<string, 1 | 2 | undefined> = { 0: 1, 1: 2 };

const refuse = (msg: string) => {
  nativeBridge.alert({ msg });
  return undefined;
};

/** What the form doesn't know of the visit that it is sent for. */
export interface SubmittedFields {
  comp_name: string;
  gis_address?: string;
  point: { lat?: Id; lon?: Id };
}

type Companion = AccompanyingManager & { name?: string };

/**
 * The visit to one merchant, or to a place that is none yet, that is being filled in, with the choices of its form. The
 * loads never reject: after a refusal, which the salesperson has seen, the choices are empty. Saves reject; nothing of
 * the form is lost then.
 */
export class VisitStore {
  formData: VisitForm = emptyForm();
  /** Whom the salesperson may have met. */
  readonly people = new Answer(() => this.loadPeople());
  /** Who may have come along; the first one stands for nobody. */
  readonly managers = new Answer(async (): Promise<Companion[]> => {
    const managers = await calls.getAccompanyManager();
    return [{ name: '无' }, ...managers.map(manager => ({ ...manager, name: manager.user_name }))];
  });
  /** Whether the merchant's address may be corrected: 1 yes, 2 somebody just did, 0 nobody knows. */
  isCanEditAddress: 0 | 1 | 2 = 0;
  /** The place as long as it is no merchant. */
  readonly clue = new Answer(() => clueOf(this.companyId).load());
  /** The form on the phone. */
  private readonly kept;
  /** Settles once the form holds what was typed before the phone ended the app, or the session ran out. */
  readonly restored: Promise<void>;
  /** The app or the session ended before it was stored. */
  private isLeftBehind = false;
  /** Of its last sending, until the salesperson has looked whether it has arrived. */
  private readonly doubt = new Doubt();
  /** Closes the page that shows the form. */
  private closePage: (() => void) | undefined;
  /** Of a folded form: ends what keeps it. */
  private unfold: (() => void) | undefined;

  constructor(
    readonly companyId: string,
    readonly isPoi: boolean,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
    this.kept = keptForm<VisitForm>(`${isPoi ? 'place' : 'merchant'} ${companyId}`);
    reaction(
      () => this.formData,
      form => this.kept.keep(hasInput(form) ? form : undefined),
    );
    this.restored = this.kept.read().then(this.restore);
  }

  /** The salesperson may have gone elsewhere since. */
  private restore(kept: VisitForm | undefined) {
    if (!kept || hasInput(this.formData)) return;
    this.formData = { ...kept, location: this.formData.location };
    this.isLeftBehind = true;
  }

  /** Whether something would be lost if the form was left now. */
  get wouldBeLost() {
    return hasInput(this.formData) && !this.doubt.isOpen;
  }

  /** Whether the form waits to be gone on with: it was folded away, or was left behind by an earlier run. */
  get isVisiting() {
    return this.unfold !== undefined || this.isLeftBehind;
  }

  /**
   * A page opens with the form: who leaves it from now on gives it up, also after he has looked whether it has arrived. One
   * that shows it elsewhere, perhaps in another module, is closed: what one page has sent the other would send again. The
   * returned function tells that the page has gone.
   */
  open(closePage: () => void) {
    this.doubt.end();
    this.changeVisitingStatus(false);
    this.closePage?.();
    this.closePage = closePage;
    return () => {
      if (this.closePage === closePage) this.closePage = undefined;
    };
  }

  /** The salesperson leaves the form. Who goes to see whether it has arrived finds it again. */
  leave() {
    if (this.doubt.isOpen) this.changeVisitingStatus(true);
    else this.formDataInit();
  }

  /** A folded form outlives its page, until it is saved or given up. */
  changeVisitingStatus(isVisiting: boolean) {
    const unfold = this.unfold;
    this.unfold = isVisiting ? this.fold() : undefined;
    unfold?.();
  }

  private fold() {
    const visit = (this.isPoi ? poiVisits : merchantVisits).take(this.companyId);
    // What was ticked belongs to the visit.
    const tasks = merchantTasks.take(this.companyId);
    return () => {
      visit.release();
      tasks.release();
    };
  }

  /** Empties the form: the visit was saved or given up. What it has done of the merchant's tasks goes with it. */
  formDataInit() {
    this.formData = emptyForm();
    this.isLeftBehind = false;
    this.doubt.end();
    if (!this.isPoi) merchantTasks.opened(this.companyId)?.untick();
    this.changeVisitingStatus(false);
  }

  /** Loads whom there is to choose from, and notes where the form was begun. */
  async formInit() {
    this.people.refresh();
    this.managers.refresh();
    await currentPosition().then(({ lat, lon }) => this.formChange('point', { lat, lon }), checkGPS);
  }

  formChange<Key extends keyof VisitForm>(key: Key, value: VisitForm[Key]) {
    this.formData = { ...this.formData, [key]: value };
  }

  setImages(images: string[]) {
    this.formChange('comp_images', images);
  }

  /** Takes over whom the salesperson met, with his place among the people. */
  chooseContact({ contact_id = '', name = '', phone = '' }: VisitContact, visitPeople: number) {
    const contact = { contact_id, contact_name: name, contact_phone: phone };
    this.formData = { ...this.formData, ...contact, visitPeople };
  }

  /** Whom he met may have got another name or number. */
  private followContact(people: VisitContact[]) {
    const { contact_id } = this.formData;
    const place = people.findIndex(contact => same(contact.contact_id, contact_id));
    if (place >= 0) this.chooseContact(people[place], place);
    return people;
  }

  /** Takes over who came along, with his place among the managers; 0 is nobody. */
  chooseManager(visitSaler: number, manager?: AccompanyingManager) {
    this.formData = { ...this.formData, ...accompanyingFields(manager), visitSaler };
  }

  /** Says whether somebody came along; who did is asked anew. */
  switchAccompanied(switchValue: boolean) {
    this.chooseManager(0);
    this.formChange('switchValue', switchValue);
  }

  /** The reasons to choose from; rejects. */
  getReasons() {
    return calls.getReasonMenu({ is_poi: this.isPoi ? 1 : 0 });
  }

  private async loadPeople() {
    if (this.isPoi) {
      const people = await clueOf(this.companyId).listContacts();
      return this.followContact(people.map(({ id, ...contact }) => ({ ...contact, contact_id: id })));
    }
    const { contacts = [] } = await calls.appContactList({ company_id: this.companyId });
    return this.followContact(contacts);
  }

  async checkApply() {
    this.isCanEditAddress = 0;
    const { code } = (await calls.checkApply({ company_id: this.companyId }).catch(reportFault)) ?? {};
    runInAction(() => {
      this.isCanEditAddress = addressRights[String(code)] ?? 0;
    });
  }

  /** Adds a contact, or changes the one with this id. Tells whether that was done; the list asks again as it shows. */
  async addLink({ name = '', phone = '', contact_id = '' }: VisitContact, isOwner?: boolean) {
    const digits = phone.replace(/\s/g, '');
    if (isEmpty(name) || isEmpty(digits)) {
      refuse('请输入必填信息');
      return false;
    }
    if (digits.length !== 11) {
      nativeBridge.showToast('手机号格式错误', 'fail');
      return false;
    }
    if (this.isPoi) await clueOf(this.companyId).saveContact({ name, phone, id: contact_id }, isOwner);
    else await calls.appEditContactMan({ company_id: this.companyId, name, phone: digits, contact_id });
    return true;
  }

  private bodyWith(fields: SubmittedFields) {
    return { ...this.formData, comp_id: this.companyId, is_poi: this.isPoi ? 1 : 0, ...fields };
  }

  /** Saves the whole visit and gives what the service answers; nothing after the salesperson was told what is missing. */
  async handleSubmit(fields: SubmittedFields) {
    const missing = missingInput(this.formData, this);
    if (missing) return refuse(missing);
    const answer = await this.doubt.about(() => calls.saveVisitRecord(this.bodyWith(fields)));
    // Questions may follow: should the phone end the app there, the next visit must not begin with this one.
    this.kept.keep(undefined);
    return answer;
  }

  /** Begins a visit with its photo; tells whether it has begun. */
  async saveVisitReach(fields: SubmittedFields) {
    const missing = missingInput(this.formData, this);
    if (missing) {
      refuse(missing);
      return false;
    }
    await this.doubt.about(() => calls.saveVisitReach(this.bodyWith(fields)));
    return true;
  }

  /** Asks to end a visit that began with a photo: `code` 0 it is over, 1001 tasks are open, 1002 a summary is wanted. */
  async saveVisitOff(fields: SubmittedFields) {
    const { code, msg } = await this.sendEnd({ step: 1, ...fields });
    return { code: Number(code), msg };
  }

  /** Ends it with the summary in the form, or without one; tells whether it is over. */
  async endVisit(fields: SubmittedFields, hasContent: boolean) {
    const { visit_content } = this.formData;
    if (hasContent && isEmpty(visit_content)) refuse('拜访内容必填');
    else if (hasContent && visit_content.length < 5) refuse('拜访内容不得少于5个字');
    else {
      const summary = hasContent ? { visit_content } : {};
      await this.sendEnd({ step: 0, ...summary, ...fields });
      return true;
    }
    return false;
  }

  private sendEnd(fields: SubmittedFields & { step: 0 | 1; visit_content?: string }) {
    return calls.saveVisitOff({ comp_id: this.companyId, is_poi: 0, ...fields });
  }
}

/** Pages take the visit of the merchant that they are about, so that nothing typed for one lands at another. */
export const merchantVisits = keyedStores(companyId => new VisitStore(companyId, false));
/** The same for places that are no merchants yet: their ids are others. */
export const poiVisits = keyedStores(poiId => new VisitStore(poiId, true));
