import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { communityOperations } from './operations';

export const communityFeature = {
  routes: {
    ViewCHomePage: salesPage(24640, () => import('./clients/HomePage')),
    ViewCClientPage: salesPage(24641, () => import('./clients/ClientsPage')),
    ViewCMinePage: salesPage(24642, () => import('./mine/SalespersonMinePage')),
    CMine: salesPage(24643, () => import('./mine/ManagerMinePage')),
    ViewSearch: salesPage(24644, () => import('./clients/SearchPage')),
    AssociationDetail: salesPage(24646, () => import('./details/CommunityPage')),
    ViewAddAssociation: salesPage(24647, () => import('./opening/StartPage')),
    AddEditLeader: salesPage(24648, () => import('./opening/LeaderPage')),
    AddEditCommunity: salesPage(24649, () => import('./opening/PlacePage')),
    ViewSelectCorA: salesPage(24650, () => import('./opening/ClueChoicePage')),
    MsgConfirm: salesPage(24651, () => import('./opening/ConfirmPage')),
    ViewKpPoiClue: salesPage(24652, () => import('./opening/ClueFormPage')),
    CTeam: salesPage(24653, () => import('./manager/TeamPage')),
    CSaleDetail: salesPage(24654, () => import('./manager/SalespersonPage')),
    ViewManagerSearch: salesPage(24655, () => import('./manager/ManagerSearchPage')),
    Association: salesPage(24656, () => import('./association/AssociationPage')),
    ViewSelectOrg: salesPage(24657, () => import('./association/OrganisationChoicePage')),
    Search: salesPage(24664, () => import('./manager/CommunitySearchPage')),
    ViewTToolPage: salesPage(24665, () => import('./clients/ToolPage')),
    ViewClueDetail: salesPage(24645, () => import('./clients/CluePage')),
  },
  operations: communityOperations,
} satisfies SalesFeature;
