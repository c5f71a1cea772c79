import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { AccompanyingManager, Place } from './records';

/** Where the salesperson is while he fills in a visit. */
export interface VisitLocation extends Place {
  /** To the merchant, with its unit: empty when there is none between them, missing when nobody knows. */
  distance?: string;
  /** In words; also says that there is no position. */
  address?: string;
}

/** A visit that is being filled in. Its fields are sent as they stand. */
export interface VisitForm {
  /** Ids of the stored photos of the door. */
  comp_images: string[];
  /** Keys of the menu of reasons. */
  visit_reason: string[];
  visit_content: string;

  contact_id: Id;
  contact_name: string;
  contact_phone: string;
  /** The place of the contact in his list, and that of the manager, where 0 is nobody. */
  visitPeople: number | '';
  visitSaler: number;

  /** Whether a manager came along, and who. */
  switchValue: boolean;
  accomp_id: Id;
  accomp_name: string;
  accomp_phone: string;
  accomp_role: Id;
  accompany_position_id: Id;

  location: VisitLocation;
  /** Where the form was begun. */
  point: Place;
  /** The merchant's address as the salesperson corrected it. */
  store_change: { lat: Id; lng: Id; poi_address: string; address_detail: string };
}

export const noAddressChange: VisitForm['store_change'] = {
  lat: '',
  lng: '',
  poi_address: '',
  address_detail: '',
};

/** Of the manager who comes along. */
export const accompanyingFields = ({ user_id, user_name, ...manager }: AccompanyingManager = {}) => ({
  accomp_id: user_id ?? '',
  accomp_name: user_name ?? '',
  accomp_phone: manager.phone ?? '',
  accomp_role: manager.role_code ?? '',
  accompany_position_id: manager.accompany_position_id ?? '',
});

export const emptyForm = (): VisitForm => ({
  comp_images: [],
  visit_reason: [],
  visit_content: '',
  contact_id: '',
  contact_name: '',
  contact_phone: '',
  visitPeople: '',
  visitSaler: 0,
  switchValue: false,
  ...accompanyingFields(),
  location: { lat: '', lon: '', distance: '', address: '' },
  point: { lat: '', lon: '' },
  store_change: noAddressChange,
});

/** Whether something would be lost with the form. */
export const hasInput = ({ comp_images, visit_reason, visit_content, contact_id, store_change }: VisitForm) =>
  [comp_images, visit_reason, visit_content, contact_id, store_change.poi_address].some(
    value => !isEmpty(value),
  );

/** A manager came along, but nobody has said who. */
export const lacksCompanion = ({ switchValue, accomp_name }: VisitForm) =>
  switchValue && isEmpty(accomp_name);

/** Whether a visit that is recorded in one form has everything. */
export const isComplete = (form: VisitForm) =>
  ![form.comp_images, form.visit_reason, form.visit_content, form.contact_id].some(isEmpty) &&
  !lacksCompanion(form);

/** What is missing before a visit can be saved, in words. Of a place that is no merchant only photos are asked for. */
export function missingInput(form: VisitForm, { isPoi = false } = {}) {
  if (isEmpty(form.comp_images)) return '拜访照片必选';
  if (isPoi) return '';
  if (isEmpty(form.contact_id) || isEmpty(form.contact_phone)) return '拜访人信息必填必选';
  return lacksCompanion(form) ? '陪访人信息必填必选' : '';
}
