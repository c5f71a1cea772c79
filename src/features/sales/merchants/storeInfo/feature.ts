import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { storeInfoOperations } from './operations';

const typedTextPage = () => import('./choices/TypedTextPage');
const profilePage = () => import('./StoreProfilePage');
const merchantTagPage = () => import('./MerchantTagPage');

export const storeInfoFeature = {
  routes: {
    ViewNewStoreInfo: salesRoute(24490, () => import('./StoreInfoPage')),
    ViewStoreInfo: salesRoute(24491, profilePage),
    ViewAimStoreInfo: salesRoute(24694, profilePage),
    ViewEditStoreInfo: salesRoute(24492, () => import('./form/EditStoreInfoPage')),
    ViewSubmitSuccess: salesRoute(24493, () => import('./SubmitSuccessPage')),
    ViewUploadStoreImage: salesRoute(24494, () => import('./photos/DoorFacePage')),
    ViewUploadMenuPhoto: salesRoute(24495, () => import('./photos/MenuPhotosPage')),
    ViewMenuPicsList: salesRoute(24496, () => import('./photos/MenuPicsPage')),
    ViewStoreName: salesRoute(24497, typedTextPage),
    ViewStoreMainCate: salesRoute(24498, typedTextPage),
    ViewMultipleSelection: salesRoute(24499, () => import('./choices/MultipleSelectionPage')),
    ViewStorePlaceSelection: salesRoute(24500, () => import('./choices/PlaceSelectionPage')),
    ViewBrannockStoreStatus: salesRoute(24501, () => import('./choices/StoreStatusPage')),
    SearchStoreType: salesRoute(24502, () => import('./merchantType/MerchantTypePage')),
    ViewPlaceOfBusiness: salesRoute(24503, merchantTagPage),
    ViewAfterPromise: salesRoute(24504, merchantTagPage),
    ViewStoreBusTimeEdit: salesRoute(24505, () => import('./BusinessHoursPage')),
    ManagementInfoEdit: salesRoute(24506, () => import('./ManagementInfoPage')),
    PurchaseSourceEdit: salesRoute(24507, () => import('./PurchaseSourcePage')),
    ViewCTEditAddress: salesRoute(24508, () => import('./AddressPage')),
  },
  operations: storeInfoOperations,
} satisfies SalesFeature;
