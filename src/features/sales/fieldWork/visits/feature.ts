import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { visitOperations } from './operations';

const contactPage = () => import('./people/ContactPage');

export const visitsFeature = {
  routes: {
    ViewInterviewedHomeList: salesRoute(24379, () => import('./people/PeopleListPage')),
    ViewInterviewedHomeAdd: salesRoute(24380, contactPage),
    ViewEditPoiOwner: salesRoute(24692, contactPage, { isOwner: true }),
    ViewSignedVisitHome: salesRoute(24381, () => import('./signIn/SignInPage')),
    ViewVisitList: salesRoute(24382, () => import('./records/MerchantVisitsPage')),
    TelVisitList: salesRoute(24383, () => import('./records/PhoneVisitsPage')),
    ViewOnSiteVisitList: salesRoute(24384, () => import('./records/OnSiteVisitsPage')),
    ViewVisitDetail: salesRoute(24385, () => import('./details/VisitDetailPage')),
    ViewNewVisitDetail: salesRoute(24386, () => import('./details/VisitRowsPage')),
    VisitDetail: salesRoute(24387, () => import('./details/VisitCardPage')),
    PhoneVisitDetail: salesRoute(24388, () => import('./details/PhoneVisitPage')),
    ViewInterviewPoiList: salesRoute(24389, () => import('./people/PeopleListPage')),
    ViewInterviewedPoiAdd: salesRoute(24390, contactPage),
    ViewVisitRecordAll: salesRoute(24391, () => import('./overview/VisitOverviewPage')),
    ViewCTVisitRecordDetail: salesRoute(24392, () => import('./overview/KeyPersonVisitPage')),
    ViewVisitHome: salesRoute(24393, () => import('./onSite/VisitHomePage')),
    ViewVisitPoi: salesRoute(24394, () => import('./onSite/PoiVisitPage')),
    AddCheckInfo: salesRoute(24395, () => import('./manager/CheckFormPage')),
    CheckInfo: salesRoute(24396, () => import('./manager/CheckDetailPage')),
    CheckList: salesRoute(24397, () => import('./manager/CheckListPage')),
    VisitRecordMore: salesRoute(24398, () => import('./manager/AccompanyFormPage')),
    SalerVisitMapView: salesRoute(24399, () => import('./plans/VisitMapPage')),
    ViewTodayVisit: salesRoute(24400, () => import('./plans/TodayPlanPage')),
    ViewTomorrowVisit: salesRoute(24401, () => import('./plans/TomorrowPlanPage')),
    ViewTomorrowPlanList: salesRoute(24402, () => import('./plans/PlanListPage')),
    ViewPrivateSeaList: salesRoute(24403, () => import('./plans/OwnMerchantsPage')),
    ViewVisitRecord: salesRoute(24404, () => import('./statistics/TeamFiguresPage')),
    SaleVisitList: salesRoute(24405, () => import('./statistics/SalespersonVisitsPage')),
    ViewSaleVisitListAbnormal: salesRoute(24406, () => import('./statistics/DoubtedVisitsPage')),
    ViewToolVisitList: salesRoute(24407, () => import('./statistics/ToolVisitsPage')),
    VisitHistory: salesRoute(24408, () => import('./statistics/OwnHistoryPage')),
    TeamVisitStatistics: salesRoute(24409, () => import('./statistics/TeamTotalsPage')),
    AccompanyList: salesRoute(24410, () => import('./statistics/AccompanyAnalysisPage')),
    NewAccompanyList: salesRoute(24411, () => import('./statistics/AccompanyListPage')),
  },
  operations: visitOperations,
} satisfies SalesFeature;
