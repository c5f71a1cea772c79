/*
 * Answers the forms that salespeople fill in: it offers reasons, contacts and managers, and stores
 * what is sent as visits of the run. A store visit is saved at once by saveVisitRecord, or begun
 * by saveVisitReach and ended later by saveVisitOff, while saveTelVisitRecord stores calls. The
 * three that create a visit share store, which fills in defaults. Edited contacts are kept in a
 * map of this closure and last as long as the handlers do.
 */
import dayjs from 'dayjs';
import { visitOperations } from '#/features/sales/fieldWork/visits/operations';
import type { VisitContact } from '#/features/sales/fieldWork/visits/shared/records';
import {
  type Handlers,
  Refusal,
  type RequestBody,
  type SampleRun,
  salesAnswersTo,
} from '#dev/gateway/sample';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { managersOf } from '#dev/samples/sellers';
import { companyOf } from '../../merchants/merchantDetail/shared';
import { sellersFor } from '../../whose';

/**
 * store looks up the keys in visit_reason here. Object keys are text at run time, so 1 and '1'
 * find the same entry.
 */
const reasons = {
  1: '日常拜访',
  2: '协助解决问题',
  3: '信息收集',
  4: '逼单',
  5: '解决客诉',
  other: '其他',
};
/**
 * The same keys have other texts for calls, for example 2 and 4, so store has to choose the menu
 * by byPhone.
 */
const phoneReasons = { 1: '日常回访', 2: '催单', 3: '活动通知', 4: '解决客诉', other: '其他' };

/**
 * Open tasks of these two types do not keep a visit from ending in saveVisitOff.
 */
const isReview = (type: number) => type === 13 || type === 14;

/** What salespeople fill in and send. */
export function formAnswers({ companies, tasks, visits }: SampleRun): Handlers {
  const contacts = new Map<number, VisitContact[]>();

  // The first request for a merchant creates two contacts and keeps them; later ones get the same
  // array. appEditContactMan depends on this, because it changes the array and its entries in
  // place.
  function contactsOf(body: RequestBody) {
    const { id, person, phone } = companyOf(companies, body);
    const known = contacts.get(id) ?? [
      { contact_id: id * 10 + 1, name: person, phone },
      { contact_id: id * 10 + 2, name: '采购小周', phone: '13900039999' },
    ];
    contacts.set(id, known);
    return known;
  }

  const store = (
    body: RequestBody,
    person: SampleSalesperson,
    more: { byPhone?: boolean; begin?: dayjs.Dayjs; end?: dayjs.Dayjs },
  ) => {
    const company = companyOf(companies, body);
    const menu: Record<string, string> = more.byPhone ? phoneReasons : reasons;
    // The spread of more comes last, so its byPhone, begin and end win over the defaults above it.
    // A store visit counts as connected, a call only with status 1. Coordinates that are missing,
    // not numeric or 0 are replaced by those of the merchant.
    return visits.add({
      byPhone: false,
      isConnected: !more.byPhone || Number(body.status) === 1,
      company,
      salesId: person.sales_id,
      begin: dayjs(),
      reason: (body.visit_reason ?? []).map((key: string) => menu[key]).join('、'),
      content: body.visit_content || body.comment || '',
      images: body.comp_images ?? [],
      contact: {
        name: body.visit_person_name ?? body.contact_name,
        phone: body.visit_person_phone ?? body.contact_phone,
      },
      address: body.gis_address ?? '',
      position: {
        lat: Number(body.point?.lat) || company.lat,
        lon: Number(body.point?.lon) || company.lon,
      },
      manager: body.accomp_name || undefined,
      ...more,
    });
  };

  return salesAnswersTo(visitOperations, {
    getReasonMenu: ({ is_poi }) => (Number(is_poi) === 1 ? { 1: '开发新客', 2: '信息收集' } : reasons),
    getTelReasonMenu: () => phoneReasons,
    appContactList: body => ({ contacts: contactsOf(body) }),
    appEditContactMan(body) {
      const { name, phone, contact_id } = body;
      const known = contactsOf(body);
      // Ids are compared as text, since a form may send a number or a string.
      const contact = known.find(one => String(one.contact_id) === String(contact_id));
      // A contact that is not found is added. Its id is the merchant's id times 10 plus the next
      // place: with two contacts known, merchant 800100 gets 8001003.
      if (contact) Object.assign(contact, { name, phone });
      else known.push({ contact_id: Number(body.company_id) * 10 + known.length + 1, name, phone });
      return {};
    },
    // The list is cut to one seller before managersOf is asked, so the managers of the rest of a
    // team are not offered.
    getAccompanyManager: (body, person) =>
      sellersFor(body, person)
        .slice(0, 1)
        .flatMap(managersOf)
        .map(({ sales_id, sales_name, phone, role_code, position_id }) => ({
          user_id: sales_id,
          user_name: sales_name,
          phone,
          role_code,
          accompany_position_id: position_id,
        })),
    // The last digit of the id decides: merchant 800106 gets code 1, merchant 800100 gets 0.
    checkApply: body => ({ code: companyOf(companies, body).id % 10 === 6 ? 1 : 0 }),

    saveVisitRecord(body, person) {
      // One moment serves as begin and end, so the visit is already over when it is stored and
      // needs no saveVisitOff.
      const now = dayjs();
      const { id, company } = store(body, person, { begin: now, end: now });
      return { id, is_disclose: company.id % 10 === 8 ? 1 : 0 };
    },
    saveVisitReach(body, person) {
      // A salesperson has one running visit at a time. The test has to stand before store, or a
      // refused request would leave a second visit behind.
      if (visits.running(person.sales_id)) throw new Refusal('您当前有拜访正在进行中');
      store(body, person, {});
      return {};
    },
    // Ending can take two requests. Step 1 may be answered with 1001 for an open task or 1002 when
    // a summary is still wanted, and neither changes the visit; code 0 means that the end is
    // stored.
    saveVisitOff(body, person) {
      const { id } = companyOf(companies, body);
      const visit = visits.running(person.sales_id);
      // This covers two cases: no visit is running, or one is running at another merchant. Without
      // a visit the left side is undefined, which equals no id.
      if (visit?.company.id !== id) throw new Refusal('该商户没有进行中的拜访');
      const isOpen = tasks
        .of(id)
        .some(task => task.status === '0' && task.daysAgo === 0 && !isReview(task.object_type));
      if (Number(body.step) === 1) {
        if (isOpen) return { code: 1001, msg: '该商户还有未完成的任务，请完成后再结束拜访' };
        // One merchant's visits end without a summary.
        if (id % 20 !== 12) return { code: 1002 };
      }
      // Reached with a step other than 1, or at step 1 by a merchant such as 800112, whose id
      // leaves 12 when divided by 20. Without visit_content the summary becomes an empty text.
      Object.assign(visit, { end: dayjs(), content: body.visit_content ?? '' });
      return { code: 0 };
    },
    saveTelVisitRecord(body, person) {
      // The end lies the given number of seconds ahead, so 90 puts it a minute and a half from
      // now. A duration that is missing or not numeric counts as 0.
      const end = dayjs().add(Number(body.duration) || 0, 'second');
      return { id: store(body, person, { byPhone: true, end }).id };
    },

    saveOnCall: () => ({}),

    // Ids that end in 0, such as 800100, get one question. Others get an empty list, which still
    // comes with the tips and the flag.
    getAnswerSheetData: ({ researchObjId }) => ({
      isShowCloseBt: 1,
      questionTips: '您的回答有助于我们服务好商户',
      questionList:
        Number(researchObjId) % 10 === 0
          ? [
              {
                id: 31,
                surveyId: 3,
                question: '商户春节期间是否营业？',
                showType: 'radio',
                questionOptionResponse: [
                  { id: 311, optionName: '照常营业' },
                  { id: 312, optionName: '部分日期休息', act: 'calendar' },
                  { id: 313, optionName: '暂不确定' },
                ],
              },
            ]
          : [],
    }),
    answerSubmit: () => ({}),
    compareVisitPicWithFacadePic(body, person) {
      const { id } = companyOf(companies, body);
      // Takes the first visit that list yields for this merchant and salesperson. If there is
      // none, or it has no images, visit_pic is undefined and the comparison is switched off with
      // 0.
      const [visit] = visits.list(({ company, salesId }) => company.id === id && salesId === person.sales_id);
      return {
        pic_list: { visit_pic: visit?.images[0], facade_pic: `store_${id}` },
        is_show_pic_compare: visit?.images.length ? 1 : 0,
      };
    },
  });
}
