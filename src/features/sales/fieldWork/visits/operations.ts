import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { SalesAnswer } from '#/ui/sales/popUpAnswerSheet';
import {
  type AccompanyFigures,
  type AccompanyMenus,
  type CallPage,
  type DoorPhotos,
  type KeyPersonVisit,
  type PlanArea,
  type PlanMap,
  type SalespersonVisits,
  type SentAccompany,
  type SentPhoneVisit,
  type TodayPlan,
  type VisitOverviewRow,
  type VisitPage,
  type VisitPosition,
  type VisitQuestions,
  WRONG_POSITION,
} from './records';
import type { StoreListRecord } from './shared/merchantCard/records';
import { sharedVisitOperations } from './shared/operations';
import type {
  AccompanyingManager,
  AccompanyRecord,
  CheckMenuGroup,
  CheckRecord,
  Menu,
  OperationRecord,
  PhoneVisitRecord,
  Place,
  ToolVisitRecord,
  VisitCheckList,
  VisitContact,
  VisitRecord,
} from './shared/records';
import type { VisitForm } from './shared/VisitForm';
import type { SubmittedFields } from './shared/VisitStore';

/** Whom a visit is to. */
interface OfVisit {
  comp_id: string;
  /** 1: a place that is no merchant yet. */
  is_poi: number;
}

/** What a questionnaire is about, and where in the app it is asked. */
interface Questionnaire {
  researchObjId: string;
  researchObjType: number;
  scenePage: string;
  sceneKey: string;
}

/** Which part of a list. */
interface Rows {
  offset: number;
  limit: number;
}

/** The first and the last one. */
export interface Days {
  start_date?: string;
  end_date?: string;
}

/** Whose visits. */
interface OfSalesperson {
  mock_bd_id?: Id;
  bd_id?: Id;
  mock_position_id?: Id;
}

type CallPeriod = Days & { mock_position_id?: Id; date_type: Id };

/** What the visit forms are filled with and sent to. */
const formOperations = {
  getReasonMenu: operation<Menu, { is_poi: 0 | 1 }>({ loading: false }),
  getTelReasonMenu: operation<Menu, { is_poi: 0 }>({ loading: false }),
  appContactList: operation<{ contacts?: VisitContact[] }, { company_id: Id }>({ loading: false }),
  appEditContactMan: operation<unknown, VisitContact & { company_id: Id }>({
    once: ['company_id', 'contact_id', 'phone'],
  }),
  getAccompanyManager: operation<AccompanyingManager[], void>({ loading: false, asSalesperson: true }),
  /** `code` 0: the merchant's address may be corrected, 1: somebody did so within seven days. */
  checkApply: operation<{ code?: Flag }, { company_id: Id }>({ loading: false, asSalesperson: true }),
  /** `is_disclose` 1: the salesperson may tip off about the merchant. */
  saveVisitRecord: operation<{ id?: Id; is_disclose?: Flag }, VisitForm & SubmittedFields & OfVisit>({
    once: ['comp_id', 'is_poi'],
  }),
  saveVisitReach: operation<unknown, VisitForm & SubmittedFields & OfVisit>({ once: ['comp_id'] }),
  /** `code` 0: the visit is over, 1001: tasks are open, 1002: a summary is wanted. */
  saveVisitOff: operation<
    { code?: Flag; msg?: string },
    SubmittedFields & OfVisit & { step: 0 | 1; visit_content?: string }
  >({ once: ['comp_id', 'step'] }),
  /** How long a call took tells it from the next one: however it is written down, that stays. */
  saveTelVisitRecord: operation<{ id?: Id }, SentPhoneVisit>({
    once: ['comp_id', 'duration'],
  }),
  /** Tells that somebody at the merchant's is being called. */
  saveOnCall: operation<unknown, { comp_id: Id }>({ loading: false }),
  getAnswerSheetData: operation<VisitQuestions, Questionnaire & { sceneAction: string }>(),
  answerSubmit: operation<unknown, Questionnaire & { operatorType: 2; answerList: readonly SalesAnswer[] }>({
    once: ['researchObjId', 'sceneKey'],
  }),
  compareVisitPicWithFacadePic: operation<
    { pic_list?: DoorPhotos; is_show_pic_compare?: Flag },
    { company_id: Id }
  >(),
};

/** Stored visits and what managers add to them. */
const recordOperations = {
  getVisitRecordById: operation<VisitRecord, { record_id: Id }>(),
  /** The same for managers, with what the one who came along has recorded. */
  getAccompRecordById: operation<{ visit?: VisitRecord; accomp?: AccompanyRecord }, { id: Id }>({
    asSalesperson: true,
  }),
  getByVisitId: operation<{ rows?: PhoneVisitRecord[] }, { comp_id: Id; visit_id: Id }>({
    asSalesperson: true,
  }),
  /** Visits and calls to the person behind such a place. */
  getVisitKpRecordById: operation<KeyPersonVisit, { id?: Id; mock_position_id?: Id }>(),
  getKpTeleByVisitId: operation<KeyPersonVisit, { id?: Id; mock_position_id?: Id }>(),
  getOpList: operation<
    { record_list?: OperationRecord[] },
    { comp_id: Id; date_key?: Id; all_visit: 0 | 1 }
  >(),
  getAccompMenus: operation<AccompanyMenus, void>(),
  /** With `WRONG_POSITION` as its `code`, `msg` says why. */
  saveAccompRecord: operation<{ code?: Flag; msg?: string }, SentAccompany>({
    once: ['visit_id'],
    accepts: ({ code }) => Number(code) !== WRONG_POSITION,
  }),
  getCheckMenu: operation<CheckMenuGroup[], void>(),
  saveCheck: operation<
    unknown,
    {
      visit_id: Id;
      check_content: Id[];
      check_desc: string;
      check_images: string[];
      gis_address?: string;
      point: Place;
    }
  >({ once: ['visit_id'] }),
  getVisitChecks: operation<VisitCheckList, { visit_id: Id }>(),
  getCheckDetail: operation<CheckRecord, { check_id: Id }>(),
  getCheckList: operation<{ list?: CheckRecord[]; total?: number }, Days & Rows>(),
};

const planOperations = {
  getTodayVisitMap: operation<TodayPlan, { is_today?: 1 | 2 }>({ asSalesperson: true }),
  getVisitPlanMap: operation<PlanMap, PlanArea>(),
  getVisitPlanList: operation<
    { company_list?: StoreListRecord[]; total?: number },
    Rows & { visit_plan_type: 1 | 2 }
  >(),
};

/** The visits of a period: a salesperson's, or those of all whom a manager leads. */
const periodOperations = {
  getSaleRecordList: operation<
    VisitPage,
    Rows & Days & OfSalesperson & { poolType?: Id; pool_type?: Id; data_type?: Id; is_unusual?: 1 }
  >({ asSalesperson: true }),
  getSalerVisitList: operation<CallPage, Rows & CallPeriod>(),
  getSalerVisitCountData: operation<{ name_cn?: string; value?: Id }[], CallPeriod>(),
  getBdUseToolsGroupList: operation<
    { record_list?: ToolVisitRecord[]; total_count?: Id },
    Days & OfSalesperson & { size: number; page: number; groupby: string; data_type?: Id; comp_id?: Id }
  >(),
  getVisitMap: operation<VisitPosition[], Required<Days> & { mock_bd_id: Id; mock_position_id: Id }>(),
  getTeleVisitUserDataList: operation<
    { list?: SalespersonVisits[]; count_quota?: { value?: Id } },
    Rows & { date_type: Id }
  >(),
  getVisitListTabs: operation<{ name?: string; en?: string }[], void>(),
  getVisitRecordList: operation<
    { list?: VisitOverviewRow[]; total?: Id },
    Days & { navigateFlag: string; date_type: number; mock_position_id?: Id; page: number; pagesize: number }
  >(),
  getNewAccompanyList: operation<AccompanyFigures, Rows & { date_type: Id }>(),
  /** Of one manager, or by `accomp_id` of whoever came along, who gets the number as `count`. */
  getAccompList: operation<
    VisitPage & { co?: { dates?: Id } },
    Rows & Days & { mock_position_id?: Id; accomp_id?: Id; accomp_status?: number; date_type?: Id }
  >(),
};

export const visitOperations = {
  ...formOperations,
  ...recordOperations,
  ...planOperations,
  ...periodOperations,
  ...sharedVisitOperations,
};
