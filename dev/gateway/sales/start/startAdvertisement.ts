import { launchOperations } from '#/features/sales/start/startAdvertisement/operations';
import { goods } from '#dev/samples/goods';
import { type Handlers, salesAnswersTo } from '../../sample';

export default (): Handlers =>
  salesAnswersTo(launchOperations, {
    advertise: () => ({
      is_on: 1,
      period: 12,
      ad_img: goods[0].picture,
      ad_time: 5,
      can_skip: 1,
      click_url: 'V-IRE/ViewGoodRecommend?companyId=800101&from=launch',
    }),
  });
