import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { visitOperations } from './operations';

export const visitsFeature = {
  routes: {
    ViewInterviewedHomeList: lazyPage(() => import('./people/PeopleListPage')),
    ViewInterviewedHomeAdd: lazyPage(() => import('./people/ContactPage')),
    ViewSignedVisitHome: lazyPage(() => import('./signIn/SignInPage')),
    ViewVisitList: lazyPage(() => import('./records/MerchantVisitsPage')),
    TelVisitList: lazyPage(() => import('./records/PhoneVisitsPage')),
    ViewOnSiteVisitList: lazyPage(() => import('./records/OnSiteVisitsPage')),
    ViewVisitDetail: lazyPage(() => import('./details/VisitDetailPage')),
    ViewNewVisitDetail: lazyPage(() => import('./details/VisitRowsPage')),
    VisitDetail: lazyPage(() => import('./details/VisitCardPage')),
    PhoneVisitDetail: lazyPage(() => import('./details/PhoneVisitPage')),
    ViewInterviewPoiList: lazyPage(() => import('./people/PeopleListPage')),
    ViewInterviewedPoiAdd: lazyPage(() => import('./people/ContactPage')),
    ViewVisitRecordAll: lazyPage(() => import('./overview/VisitOverviewPage')),
    ViewCTVisitRecordDetail: lazyPage(() => import('./overview/KeyPersonVisitPage')),
    ViewVisitHome: lazyPage(() => import('./onSite/VisitHomePage')),
    ViewVisitPoi: lazyPage(() => import('./onSite/PoiVisitPage')),
    AddCheckInfo: lazyPage(() => import('./manager/CheckFormPage')),
    CheckInfo: lazyPage(() => import('./manager/CheckDetailPage')),
    CheckList: lazyPage(() => import('./manager/CheckListPage')),
    VisitRecordMore: lazyPage(() => import('./manager/AccompanyFormPage')),
    SalerVisitMapView: lazyPage(() => import('./plans/VisitMapPage')),
    ViewTodayVisit: lazyPage(() => import('./plans/TodayPlanPage')),
    ViewTomorrowVisit: lazyPage(() => import('./plans/TomorrowPlanPage')),
    ViewTomorrowPlanList: lazyPage(() => import('./plans/PlanListPage')),
    ViewPrivateSeaList: lazyPage(() => import('./plans/OwnMerchantsPage')),
  },
  stores: {},
  actions: {},
  operations: visitOperations,
} satisfies SalesFeature;
