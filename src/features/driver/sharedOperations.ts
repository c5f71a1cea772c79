import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

/** Figures, task bills and merchants of the drivers that a leader or a road master looks after. */
export const teamDeliveryOperations = {
  getTotalDriverDeliveryInfo: {
    path: `${V2_API}/monitorTeamService/monitorTeamService/getTotalDriverDeliveryInfo`,
  },
  getDriverTaskbillInfo: { path: `${V2_API}/monitorTeamService/monitorTeamService/getDriverTaskbillInfo` },
  getCustomerInfoByTaskbillNo: {
    path: `${V2_API}/monitorTeamService/monitorTeamService/getCustomerInfoByTaskbillNo`,
  },
};

/** The tiles that the server gives a home tab, and their corner counts. */
export const moduleOperations = {
  getChildrenModule: { path: `${V2_API}/appCore/appAuthService/getChildrenModule`, loading: false },
  getModuleCornerNum: { path: `${V2_API}/appCore/appAuthService/getModuleCornerNum`, loading: false },
};

/** Where to upload pictures, and with which headers. */
export const uploadOperations = {
  getOssAuth: { path: `${V2_API}/ossService/ossService/getOssAuthForApp` },
};
