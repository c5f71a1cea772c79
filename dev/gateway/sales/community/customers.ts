/*
 * Answers the customer operations from fourteen sample customers whose changes last as long as the
 * handlers do. Requests go through `find`, which refuses unknown ids, and edits replace the record
 * in `customers`. Visit lists are made when first asked for and then kept per customer and kind.
 * Each visit is also copied into the run's `customerVisits`, where code outside these handlers can
 * read it.
 */
import dayjs from 'dayjs';
import { customerOperations } from '#/features/sales/community/customers/operations';
import type { Customer, CustomerVisit } from '#/features/sales/community/customers/records';
import { sellersIn } from '#dev/samples/sellers';
import { type Handlers, pageOf, Refusal, type SampleRun, salesAnswersTo } from '../../sample';

/** Who has found them. */
const [seller] = sellersIn(410);

/**
 * The index is the `status_code`, so `states[3]` is '作废'.
 */
const states = ['', '已转化', '跟进中', '作废'];

const faceReasons = { 1: '介绍商品', 2: '了解需求', 3: '签约' };

/**
 * Keyed by the codes that `saveKPTelVisitRecord` receives and turns into words.
 */
const callReasons: Record<string, string> = { 1: '介绍商品', 2: '约定见面', 3: '回访' };

const firstCustomers = (): Customer[] =>
  Array.from({ length: 14 }, (_, index) => {
    // Of four customers in a row, two are in progress (2), one is converted (1) and one is closed
    // (3).
    const status_code = [2, 2, 1, 3][index % 4];
    return {
      id: 7300 + index,
      person_name: `${'赵钱孙李周吴'[index % 6]}${['经理', '老板', '主厨'][index % 3]}`,
      phone: `139000730${String(index).padStart(2, '0')}`,
      email: index % 2 ? '' : `kitchen${index}@example.com`,
      department: index % 3 ? '采购部' : '',
      job: index % 3 ? '主管' : '',
      company_id: 99_300 + index,
      company_name: ['锦里食堂', '天府大饭店', '春熙火锅', '青城小馆'][index % 4],
      company_address: '成都市武侯区科华北路12号',
      address: `${index + 1}楼`,
      company_location: index % 5 ? [30.63 + index / 500, 104.07] : [0, 0],
      company_type: [{ code: 11, name: '中餐' }],
      company_main_products: '川菜',
      status: states[status_code],
      status_code,
      c_t: dayjs().subtract(index, 'day').format('YYYY-MM-DD'),
      bd_name: seller.sales_name,
      position_id: seller.position_id,
    };
  });

export default ({ customerVisits }: SampleRun): Handlers => {
  let customers = firstCustomers();
  const visits = new Map<string, CustomerVisit[]>();
  // Visits and new customers draw from this one counter, so no id is given twice. It starts above
  // the sample customers, who end at 7313.
  let lastId = 7400;

  const find = (kp_id: unknown) => {
    const customer = customers.find(({ id }) => String(id) === String(kp_id));
    if (!customer) throw new Refusal('线索不存在');
    return customer;
  };
  // `fields` is spread last, so a given `c_t` replaces the present time, as `firstVisit` needs.
  // The copy for the run has its reasons in one string: a list of two becomes '介绍商品、回访', a missing
  // reason an empty text. The returned visit keeps the reason as it was sent.
  const visitTo = (kp_id: unknown, fields: CustomerVisit) => {
    const { company_name, person_name } = find(kp_id);
    const visit = { id: ++lastId, company_name, c_t: dayjs().format('YYYY-MM-DD HH:mm'), ...fields };
    customerVisits.set(String(visit.id), {
      ...visit,
      visit_reason: [visit.visit_reason ?? []].flat().join('、'),
      contact_name: person_name,
      visit_person_name: person_name,
    });
    return visit;
  };
  /** He was visited when he was found. */
  const firstVisit = (kp_id: unknown) =>
    visitTo(kp_id, {
      c_t: `${find(kp_id).c_t} 10:30`,
      visit_reason: '介绍商品',
      visit_content: '想看看冻品的价格',
      status: 1,
      bd_name: seller.sales_name,
    });
  // A customer created today has no earlier visit yet, so his lists start empty.
  const isNew = (kp_id: unknown) => dayjs().isSame(find(kp_id).c_t, 'day');
  const visitsOf = (kp_id: unknown, kind: 'face' | 'tel') => {
    const key = `${kind}-${kp_id}`;
    // Storing the list matters even on a read: without it each look would make another first visit
    // with a new id.
    const known = visits.get(key) ?? (isNew(kp_id) ? [] : [firstVisit(kp_id)]);
    visits.set(key, known);
    return known;
  };
  // The new visit goes on top. `visitTo` runs before `visitsOf`, so if the list was not opened
  // before, the visit just noted takes the lower id and the first visit the next one.
  const note = (kp_id: unknown, kind: 'face' | 'tel', visit: CustomerVisit) =>
    visits.set(`${kind}-${kp_id}`, [visitTo(kp_id, visit), ...visitsOf(kp_id, kind)]);
  const visitPage = (rows: CustomerVisit[], page: number) => ({
    list: pageOf(rows, { pageNum: page }),
    total: rows.length,
  });

  return salesAnswersTo(customerOperations, {
    // A missing or zero status lists everybody.
    getClueLists: ({ page, status }) => ({
      clueLists: pageOf(
        customers.filter(({ status_code }) => !status || status_code === status),
        { pageNum: page },
      ),
    }),
    // The three fields are searched as one joined text, so an empty `key_word` matches everybody.
    searchClue: ({ key_word }) => ({
      clueLists: customers.filter(({ person_name, company_name, phone }) =>
        `${person_name}${company_name}${phone}`.includes(key_word),
      ),
    }),
    clueGetClueDetail: ({ kp_id }) => find(kp_id),
    clueSaveClue({ kp_id, kp_email: email, company_location: place, ...fields }) {
      // A place may come as an object or as a pair; records keep the pair, latitude first, with 0
      // for a missing coordinate.
      const company_location = place && 'lat' in place ? [place.lat ?? 0, place.lon ?? 0] : place;
      const saved = { ...fields, email, company_location };
      // With a `kp_id` this is an edit, which keeps what the form does not send, such as the
      // creation day; without one a new customer is put first, in progress.
      if (kp_id !== undefined) {
        const known = find(kp_id);
        customers = customers.map(other => (other === known ? { ...known, ...saved } : other));
        return kp_id;
      }
      const c_t = dayjs().format('YYYY-MM-DD');
      customers = [{ id: ++lastId, status: states[2], status_code: 2, c_t, ...saved }, ...customers];
      return lastId;
    },
    // Closing keeps the record, so it still shows in the unfiltered list and can be found by id.
    closeClue({ kp_id }) {
      const known = find(kp_id);
      const closed = { ...known, status: states[3], status_code: 3 };
      customers = customers.map(other => (other === known ? closed : other));
      return '已作废';
    },
    getClueVisitStatus: () => ({ kp_visit_is_on: 1, kp_telephone_visit_is_on: 1 }),
    getClueListByParams: ({ kp_id, page }) => visitPage(visitsOf(kp_id, 'face'), page),
    getClueTeleListByParams: ({ kp_id, page }) => visitPage(visitsOf(kp_id, 'tel'), page),
    getClueFaceReasonMenu: () => faceReasons,
    getClueTelReasonMenu: () => callReasons,
    vistSaveKp({ kp_id, visit_content }, { sales_name: bd_name }) {
      note(kp_id, 'face', { visit_content, bd_name });
    },
    saveKPTelVisitRecord(
      { kp_id, status, visit_reason: codes = [], visit_content },
      { sales_name: bd_name },
    ) {
      const visit_reason = codes.map(code => callReasons[code]);
      note(kp_id, 'tel', { status, visit_reason, visit_content, bd_name });
    },
  });
};

/**
 * Customer 7301 was created yesterday, so his visit lists open with a first visit in them.
 */
export const sampleParams = {
  ViewCTDetail: { kp_id: 7301, position_id: seller.position_id },
  ViewCTInfo: { kp_id: 7301 },
  ViewCTFaceVisit: { kp_id: 7301 },
  ViewCTVisitList: { kp_id: 7301 },
};
