/*
 * Joins four groups of answers about visits into one table of handlers, and lists sample
 * parameters for the screens. All four groups get the same run, so a visit stored through a form
 * can turn up in the lists, figures and maps.
 */
import type { Handlers, SampleRun } from '../../sample';
import { figureAnswers } from './visits/figures';
import { formAnswers } from './visits/forms';
import { planAnswers } from './visits/plans';
import { storedVisitAnswers } from './visits/stored';

/**
 * Where two groups answer the same operation, the later spread wins without notice, so an
 * operation belongs in one group.
 */
export default (run: SampleRun): Handlers => ({
  ...formAnswers(run),
  ...storedVisitAnswers(run),
  ...planAnswers(run),
  ...figureAnswers(run),
});

/**
 * The ids have to fit the sample data. Visit 70000 gets a check while the stored answers are
 * built, and 9000 is the id which that check has if no visit carried one before.
 */
export const sampleParams = {
  ViewVisitHome: { companyId: 800100 },
  ViewVisitList: { companyId: 800100 },
  TelVisitList: { companyId: 800100 },
  ViewOnSiteVisitList: { companyId: 800100 },
  ViewVisitDetail: { companyId: 800100, visitId: 70000, type: 'SALER' },
  ViewNewVisitDetail: { companyId: 800100, visitId: 70000, type: 'STORE' },
  VisitDetail: { companyId: 800100, visitId: 70000 },
  PhoneVisitDetail: { companyId: 800102, visitId: 70006 },
  ViewVisitRecordAll: { pageTitle: '拜访概况' },
  ViewCTVisitRecordDetail: { id: 70000 },
  ViewVisitPoi: { companyId: 800180 },
  ViewSignedVisitHome: {
    companyId: 800112,
    location: { lat: 39.9962, lon: 116.4706, address: '在老张川菜馆附近', distance: '120m' },
  },
  ViewInterviewedHomeAdd: { companyId: 800100 },
  ViewInterviewPoiList: { poi_id: 800182 },
  ViewInterviewedPoiAdd: { poi_id: 800180 },
  AddCheckInfo: { visitId: 70000 },
  CheckInfo: { check_id: 9000, visit_id: 70000 },
  VisitRecordMore: { companyId: 800100, visitId: 70000 },
  SalerVisitMapView: { saleName: '赵敏', saleId: 60101, positionId: 7101 },
  SaleVisitList: { saleId: 60101, saleName: '赵敏', positionId: 7101 },
  ViewSaleVisitListAbnormal: { bd_id: 60101, position_id: 7101, periodKey: 3 },
  ViewToolVisitList: { type: 'SALER', saleId: 60101, positionId: 7101 },
  NewAccompanyList: { mock_position_id: 7102 },
  ViewTomorrowPlanList: { visit_plan_type: 1 },
  ViewInterviewedHomeList: { companyId: 800100, type: 0 },
};
