import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { storeInfoOperations } from './operations';

const TypedTextPage = lazyPage(() => import('./choices/TypedTextPage'));
const MerchantTagPage = lazyPage(() => import('./MerchantTagPage'));

export const storeInfoFeature = {
  routes: {
    ViewNewStoreInfo: lazyPage(() => import('./StoreInfoPage')),
    ViewStoreInfo: lazyPage(() => import('./StoreProfilePage')),
    ViewEditStoreInfo: lazyPage(() => import('./form/EditStoreInfoPage')),
    ViewSubmitSuccess: lazyPage(() => import('./SubmitSuccessPage')),
    ViewUploadStoreImage: lazyPage(() => import('./photos/DoorFacePage')),
    ViewUploadMenuPhoto: lazyPage(() => import('./photos/MenuPhotosPage')),
    ViewMenuPicsList: lazyPage(() => import('./photos/MenuPicsPage')),
    ViewStoreName: TypedTextPage,
    ViewStoreMainCate: TypedTextPage,
    ViewMultipleSelection: lazyPage(() => import('./choices/MultipleSelectionPage')),
    ViewStorePlaceSelection: lazyPage(() => import('./choices/PlaceSelectionPage')),
    ViewBrannockStoreStatus: lazyPage(() => import('./choices/StoreStatusPage')),
    SearchStoreType: lazyPage(() => import('./merchantType/MerchantTypePage')),
    ViewPlaceOfBusiness: MerchantTagPage,
    ViewAfterPromise: MerchantTagPage,
    ViewStoreBusTimeEdit: lazyPage(() => import('./BusinessHoursPage')),
    ManagementInfoEdit: lazyPage(() => import('./ManagementInfoPage')),
    PurchaseSourceEdit: lazyPage(() => import('./PurchaseSourcePage')),
    ViewCTEditAddress: lazyPage(() => import('./AddressPage')),
  },
  operations: storeInfoOperations,
} satisfies SalesFeature;
