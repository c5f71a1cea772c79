import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { communityOperations } from './operations';

export const communityFeature = {
  routes: {
    ViewCHomePage: salesRoute(24640, () => import('./salesperson/HomePage')),
    ViewCClientPage: salesRoute(24641, () => import('./salesperson/ClientsPage')),
    ViewCMinePage: salesRoute(24642, () => import('./mine/SalespersonMinePage')),
    CMine: salesRoute(24643, () => import('./mine/ManagerMinePage')),
    ViewSearch: salesRoute(24644, () => import('./salesperson/SearchPage')),
    AssociationDetail: salesRoute(24646, () => import('./details/CommunityPage')),
    ViewAddAssociation: salesRoute(24647, () => import('./opening/StartPage')),
    AddEditLeader: salesRoute(24648, () => import('./opening/LeaderPage')),
    AddEditCommunity: salesRoute(24649, () => import('./opening/PlacePage')),
    ViewSelectCorA: salesRoute(24650, () => import('./opening/ClueChoicePage')),
    MsgConfirm: salesRoute(24651, () => import('./opening/ConfirmPage')),
    ViewKpPoiClue: salesRoute(24652, () => import('./opening/ClueFormPage')),
    CTeam: salesRoute(24653, () => import('./manager/TeamPage')),
    CSaleDetail: salesRoute(24654, () => import('./manager/SalespersonPage')),
    ViewManagerSearch: salesRoute(24655, () => import('./manager/ManagerSearchPage')),
    Association: salesRoute(24656, () => import('./association/AssociationPage')),
    ViewSelectOrg: salesRoute(24657, () => import('./association/OrganisationChoicePage')),
    Search: salesRoute(24664, () => import('./manager/CommunitySearchPage')),
    ViewTToolPage: salesRoute(24665, () => import('./salesperson/ToolPage')),
    ViewClueDetail: salesRoute(24645, () => import('./salesperson/CluePage')),
  },
  operations: communityOperations,
} satisfies SalesFeature;
