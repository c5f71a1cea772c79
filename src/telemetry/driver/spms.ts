// Click ids of the driver app's pages, by route; the default export reports a click.
export { click as default } from './pageAnalytics';

export const ViewMainFunction = { clickModule: 9722 };
export const ViewInspection = { clickKeyBoard: 9759, clickScan: 9758 };
export const ViewSupplierList = { clickKeyBoard: 9759, clickScan: 9758 };
export const ViewSupplierMaterilaList = { clickSearch: 9762, clickItem: 9763 };
export const ViewSupplierScan = { clickCard: 9757 };
export const ViewInspectionGoodList = { clickLack: 9760, clickUnLack: 9761 };
export const ViewSupplierGoodsByBasket = { clickLack: 9760, clickUnLack: 9761 };
export const ViewLeaderManager = { clickMapSend: 9844, clickFunction: 9845, clickWarningMoniotr: 9847 };
export const ViewTaskMonitorDetail = { clickTaskTabs: 9848 };
export const ViewMainMine = { clickUseCenterModule: 9629, clickUseCenterUrl: 9345 };
export const ViewMainCheckContainerList = { clickQRCore: 10079, clickTruckLoad: 10080, clickFilter: 10083 };
export const ViewMainCheckGoodsList = { clickFilter: 10083 };
export const ViewPunishment = { clickPunishmentQuotas: 13879, clickPunishmentList: 13880 };
export const ViewInspectionScan = { clickScanCard: 10090 };
export const ViewCheckScan = { clickScanCard: 10090 };
export const ViewDriverExperience = { clickModul: 10188 };
export const ViewSecretPhone = { clickPhone: 10237 };
