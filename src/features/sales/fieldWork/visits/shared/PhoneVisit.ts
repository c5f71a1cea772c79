import { makeAutoObservable } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { isEmpty } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { visitOperations } from '../operations';
import { emptyForm } from './VisitForm';

const calls = callsOf(visitOperations);

export interface PhoneVisitFields {
  /** 1: the call got through, 99: nobody has said yet. */
  status: 0 | 1 | 99;
  comp_name: string;
  comment?: string;
  visit_reason?: string[];
  visit_person_name?: string;
  visit_person_phone?: string;
}

function missingInput({ status, comment = '', visit_reason }: PhoneVisitFields) {
  if (status === 99) return '通话结果必填';
  if (status === 0) return '';
  if (isEmpty(comment)) return '拜访内容必填';
  if (comment.length < 5) return '拜访内容输入不少于5个字';
  return isEmpty(visit_reason) ? '拜访原因必选' : '';
}

/** A call to a merchant, which becomes a visit by phone. It has nothing to do with a visit on site that is folded away. */
export class PhoneVisit {
  /** Whom the salesperson calls from the merchant's page, until the call is recorded. */
  callee: { name?: string; phone?: string } | undefined;
  private telStartTime = 0;
  private telEndTime = 0;

  constructor(readonly companyId: string) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  /** How many seconds the call took: exactly, since that tells it from the next one. */
  get telOffsetTime() {
    return Math.max(0, this.telEndTime - this.telStartTime) / 1000;
  }

  /** Somebody at the merchant's is being dialled. */
  begin(callee: PhoneVisit['callee']) {
    this.callee = callee;
    this.telStartTime = Date.now();
    this.telEndTime = 0;
  }

  /** The salesperson says how the call ended. When he corrects himself, it doesn't get longer. */
  setTelEndTime() {
    if (!this.telEndTime) this.telEndTime = Date.now();
  }

  /** The call was recorded, or won't be. */
  forget() {
    this.callee = undefined;
    this.telStartTime = 0;
    this.telEndTime = 0;
  }

  /** Saves the call. Tells whether it is stored; after a refusal it rejects. */
  async saveTelVisitRecord(fields: PhoneVisitFields) {
    const missing = missingInput(fields);
    if (missing) {
      nativeBridge.alert({ msg: missing });
      return false;
    }
    const body = { ...fields, comp_id: this.companyId, duration: this.telOffsetTime };
    // The service reads a call that got through as it reads a visit on site.
    const { id } = await calls.saveTelVisitRecord(fields.status === 1 ? { ...emptyForm(), ...body } : body);
    return !isEmpty(id);
  }
}

export const phoneVisits = keyedStores(companyId => new PhoneVisit(companyId));
