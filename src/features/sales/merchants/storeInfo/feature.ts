import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { storeInfoOperations } from './operations';

const typedTextPage = () => import('./choices/TypedTextPage');
const profilePage = () => import('./StoreProfilePage');
const merchantTagPage = () => import('./MerchantTagPage');

export const storeInfoFeature = {
  routes: {
    ViewNewStoreInfo: salesPage(24490, () => import('./StoreInfoPage')),
    ViewStoreInfo: salesPage(24491, profilePage),
    ViewAimStoreInfo: salesPage(24694, profilePage),
    ViewEditStoreInfo: salesPage(24492, () => import('./form/EditStoreInfoPage')),
    ViewSubmitSuccess: salesPage(24493, () => import('./SubmitSuccessPage')),
    ViewUploadStoreImage: salesPage(24494, () => import('./photos/DoorFacePage')),
    ViewUploadMenuPhoto: salesPage(24495, () => import('./photos/MenuPhotosPage')),
    ViewMenuPicsList: salesPage(24496, () => import('./photos/MenuPicsPage')),
    ViewStoreName: salesPage(24497, typedTextPage),
    ViewStoreMainCate: salesPage(24498, typedTextPage),
    ViewMultipleSelection: salesPage(24499, () => import('./choices/MultipleSelectionPage')),
    ViewStorePlaceSelection: salesPage(24500, () => import('./choices/PlaceSelectionPage')),
    ViewBrannockStoreStatus: salesPage(24501, () => import('./choices/StoreStatusPage')),
    SearchStoreType: salesPage(24502, () => import('./merchantType/MerchantTypePage')),
    ViewPlaceOfBusiness: salesPage(24503, merchantTagPage),
    ViewAfterPromise: salesPage(24504, merchantTagPage),
    ViewStoreBusTimeEdit: salesPage(24505, () => import('./BusinessHoursPage')),
    ManagementInfoEdit: salesPage(24506, () => import('./ManagementInfoPage')),
    PurchaseSourceEdit: salesPage(24507, () => import('./PurchaseSourcePage')),
    ViewCTEditAddress: salesPage(24508, () => import('./AddressPage')),
  },
  operations: storeInfoOperations,
} satisfies SalesFeature;
