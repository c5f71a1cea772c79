import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { visitOperations } from './operations';

const contactPage = () => import('./people/ContactPage');

export const visitsFeature = {
  routes: {
    ViewInterviewedHomeList: salesPage(24379, () => import('./people/PeopleListPage')),
    ViewInterviewedHomeAdd: salesPage(24380, contactPage),
    ViewEditPoiOwner: salesPage(24692, contactPage, { isOwner: true }),
    ViewSignedVisitHome: salesPage(24381, () => import('./signIn/SignInPage')),
    ViewVisitList: salesPage(24382, () => import('./records/MerchantVisitsPage')),
    TelVisitList: salesPage(24383, () => import('./records/PhoneVisitsPage')),
    ViewOnSiteVisitList: salesPage(24384, () => import('./records/OnSiteVisitsPage')),
    ViewVisitDetail: salesPage(24385, () => import('./details/VisitDetailPage')),
    ViewNewVisitDetail: salesPage(24386, () => import('./details/VisitRowsPage')),
    VisitDetail: salesPage(24387, () => import('./details/VisitCardPage')),
    PhoneVisitDetail: salesPage(24388, () => import('./details/PhoneVisitPage')),
    ViewInterviewPoiList: salesPage(24389, () => import('./people/PeopleListPage')),
    ViewInterviewedPoiAdd: salesPage(24390, contactPage),
    ViewVisitRecordAll: salesPage(24391, () => import('./overview/VisitOverviewPage')),
    ViewCTVisitRecordDetail: salesPage(24392, () => import('./overview/KeyPersonVisitPage')),
    ViewVisitHome: salesPage(24393, () => import('./onSite/VisitHomePage')),
    ViewVisitPoi: salesPage(24394, () => import('./onSite/PoiVisitPage')),
    AddCheckInfo: salesPage(24395, () => import('./manager/CheckFormPage')),
    CheckInfo: salesPage(24396, () => import('./manager/CheckDetailPage')),
    CheckList: salesPage(24397, () => import('./manager/CheckListPage')),
    VisitRecordMore: salesPage(24398, () => import('./manager/AccompanyFormPage')),
    SalerVisitMapView: salesPage(24399, () => import('./plans/VisitMapPage')),
    ViewTodayVisit: salesPage(24400, () => import('./plans/TodayPlanPage')),
    ViewTomorrowVisit: salesPage(24401, () => import('./plans/TomorrowPlanPage')),
    ViewTomorrowPlanList: salesPage(24402, () => import('./plans/PlanListPage')),
    ViewPrivateSeaList: salesPage(24403, () => import('./plans/OwnMerchantsPage')),
    ViewVisitRecord: salesPage(24404, () => import('./statistics/TeamFiguresPage')),
    SaleVisitList: salesPage(24405, () => import('./statistics/SalespersonVisitsPage')),
    ViewSaleVisitListAbnormal: salesPage(24406, () => import('./statistics/DoubtedVisitsPage')),
    ViewToolVisitList: salesPage(24407, () => import('./statistics/ToolVisitsPage')),
    VisitHistory: salesPage(24408, () => import('./statistics/OwnHistoryPage')),
    TeamVisitStatistics: salesPage(24409, () => import('./statistics/TeamTotalsPage')),
    AccompanyList: salesPage(24410, () => import('./statistics/AccompanyAnalysisPage')),
    NewAccompanyList: salesPage(24411, () => import('./statistics/AccompanyListPage')),
  },
  operations: visitOperations,
} satisfies SalesFeature;
