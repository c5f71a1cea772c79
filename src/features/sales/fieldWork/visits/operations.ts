import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { SalesAnswer } from '#/ui/sales/popUpAnswerSheet';
import type {
  AccompanyFigures,
  AccompanyMenus,
  CallPage,
  DoorPhotos,
  KeyPersonVisit,
  PlanMap,
  SalespersonVisits,
  TodayPlan,
  VisitOverviewRow,
  VisitPage,
  VisitPosition,
  VisitQuestions,
} from './records';
import type { StoreListRecord } from './shared/merchantCard/records';
import { sharedVisitOperations } from './shared/operations';
import type { PhoneVisitFields } from './shared/PhoneVisit';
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

/** What the visit forms are filled with and sent to. */
const formOperations = {
  getReasonMenu: operation<Menu>({ loading: false }),
  getTelReasonMenu: operation<Menu>({ loading: false }),
  appContactList: operation<{ contacts?: VisitContact[] }>({ loading: false }),
  appEditContactMan: operation<unknown, VisitContact & { company_id: Id }>({ once: true }),
  getAccompanyManager: operation<AccompanyingManager[]>({ loading: false, asSalesperson: true }),
  /** `code` 0: the merchant's address may be corrected, 1: somebody did so within seven days. */
  checkApply: operation<{ code?: Flag }>({ loading: false, asSalesperson: true }),
  /** `is_disclose` 1: the salesperson may tip off about the merchant. */
  saveVisitRecord: operation<{ id?: Id; is_disclose?: Flag }, VisitForm & SubmittedFields & OfVisit>({
    once: true,
  }),
  saveVisitReach: operation<unknown, VisitForm & SubmittedFields & OfVisit>({ once: true }),
  /** `code` 0: the visit is over, 1001: tasks are open, 1002: a summary is wanted. */
  saveVisitOff: operation<
    { code?: Flag; msg?: string },
    SubmittedFields & OfVisit & { step: 0 | 1; visit_content?: string }
  >({ once: true }),
  saveTelVisitRecord: operation<{ id?: Id }, PhoneVisitFields & { comp_id: string; duration: number }>({
    once: true,
  }),
  getAnswerSheetData: operation<VisitQuestions>(),
  answerSubmit: operation<
    unknown,
    {
      researchObjId: string;
      researchObjType: number;
      scenePage: string;
      sceneKey: string;
      operatorType: 2;
      answerList: readonly SalesAnswer[];
    }
  >({ once: true }),
  compareVisitPicWithFacadePic: operation<{ pic_list?: DoorPhotos; is_show_pic_compare?: Flag }>(),
};

/** Stored visits and what managers add to them. */
const recordOperations = {
  getVisitRecordById: operation<VisitRecord>(),
  /** The same for managers, with what the one who came along has recorded. */
  getAccompRecordById: operation<{ visit?: VisitRecord; accomp?: AccompanyRecord }>({ asSalesperson: true }),
  getByVisitId: operation<{ rows?: PhoneVisitRecord[] }>({ asSalesperson: true }),
  /** Visits and calls to the person behind such a place. */
  getVisitKpRecordById: operation<KeyPersonVisit>(),
  getKpTeleByVisitId: operation<KeyPersonVisit>(),
  getOpList: operation<{ record_list?: OperationRecord[] }>(),
  getAccompMenus: operation<AccompanyMenus>(),
  /** `code` 9001: the position has to be taken again; `msg` says why. */
  saveAccompRecord: operation<{ code?: Flag; msg?: string }>({ once: true }),
  getCheckMenu: operation<CheckMenuGroup[]>(),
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
  >({ once: true }),
  getVisitChecks: operation<VisitCheckList>(),
  getCheckDetail: operation<CheckRecord>(),
  getCheckList: operation<{ list?: CheckRecord[]; total?: number }>(),
};

const planOperations = {
  getTodayVisitMap: operation<TodayPlan>({ asSalesperson: true }),
  getVisitPlanMap: operation<PlanMap>(),
  getVisitPlanList: operation<{ company_list?: StoreListRecord[]; total?: number }>(),
};

/** The visits of a period: a salesperson's, or those of all whom a manager leads. */
const periodOperations = {
  getSaleRecordList: operation<VisitPage>({ asSalesperson: true }),
  getSalerVisitList: operation<CallPage>(),
  getSalerVisitCountData: operation<{ name_cn?: string; value?: Id }[]>(),
  getBdUseToolsGroupList: operation<{ record_list?: ToolVisitRecord[]; total_count?: Id }>(),
  getVisitMap: operation<VisitPosition[]>(),
  getTeleVisitUserDataList: operation<{ list?: SalespersonVisits[]; count_quota?: { value?: Id } }>(),
  getVisitListTabs: operation<{ name?: string; en?: string }[]>(),
  getVisitRecordList: operation<{ list?: VisitOverviewRow[]; total?: Id }>(),
  getNewAccompanyList: operation<AccompanyFigures>(),
  getAccompList: operation<{ list?: VisitRecord[]; co?: { dates?: Id } }>(),
};

export const visitOperations = {
  ...formOperations,
  ...recordOperations,
  ...planOperations,
  ...periodOperations,
  ...sharedVisitOperations,
};
