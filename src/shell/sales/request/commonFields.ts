import { Platform } from 'react-native';
import { host } from '#/platform/host';
import { staticVersion, version } from '../../../../package.json';
import { sessionInfo } from '../session';

/** What every request tells about who sends it and from which phone. */
export function commonRequestFields() {
  const { app } = sessionInfo;
  return {
    roleCode: app.role_code,
    bd_id: app.sales_id,
    bdId: app.sales_id,
    sales_id: app.sales_id,
    sale_id: app.sales_id,
    saleId: app.sales_id,
    bd_name: app.sales_name,
    bdName: app.sales_name,
    bdPhone: app.phone,
    city_id: app.city_id,
    token: app.token,
    orgId: app.org_id,
    businessCode: app.business_code,
    email: app.email,
    device_id: host.device.uniqueId,
    app_version: host.device.appVersion,
    app_source: Platform.OS,
    app_name: 'new_crm',
    positionId: app.position_id || app.tempPositionId,
    js_version: version,
    js_staticVersion: staticVersion,
    os: host.device.systemVersion,
    brand: Platform.OS === 'ios' ? 'iPhone' : host.device.buildProduct,
    passport_ticket: app.passportTicket,
  };
}
