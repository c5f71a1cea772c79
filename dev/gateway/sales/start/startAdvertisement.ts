/*
 * Answers each request with the same launch advertisement, whose picture is found under the
 * configured image prefix and whose link opens a page inside the app.
 */
import { startAdvertisementOperations } from '#/features/sales/start/startAdvertisement/operations';
import config from '#config';
import { type Handlers, salesAnswersTo } from '../../sample';

export default (): Handlers =>
  salesAnswersTo(startAdvertisementOperations, {
    advertise: () => ({
      is_on: 1,
      period: 12,
      ad_img: `${config.IMG_PREFIX}/launch.png`,
      ad_time: 5,
      can_skip: 1,
      click_url: 'V-IRE/ViewGoodRecommend?companyId=800101&from=launch',
    }),
  });
