/*
 * Answers the settings pages: the city a driver works in, the cities to choose from, and closing
 * the account. The chosen city lives in the closure of one default export call and overrides the
 * driver's sample city from then on.
 */
import { operations } from '#/features/driver/settings/operations';
import type { SampleDriver } from '#dev/samples/people';
import { answersTo, Refusal } from '../sample';

/**
 * The value is region times ten plus position: 成都市 is 11 and 海口市 is 38. An eleventh city in a row
 * would collide with the next row.
 */
const regions = [
  ['北京市', '天津市', '石家庄市', '保定市', '廊坊市', '张家口市', '太原市', '呼和浩特市'],
  ['成都市', '重庆市', '绵阳市', '贵阳市', '昆明市', '安顺市'],
  ['上海市', '杭州市', '苏州市', '南京市', '无锡市', '合肥市', '宁波市', '鄂州市'],
  ['广州市', '深圳市', '佛山市', '东莞市', '福州市', '厦门市', '南宁市', '海口市'],
].map((names, region) => ({
  children: names.map((label, index) => ({ label, value: region * 10 + index + 1 })),
}));

export const sampleParams = { ChooseCityPage: { params1: regions } };

export default () => {
  const cities = regions.flatMap(({ children }) => children);
  /** Where he has moved. */
  let city: (typeof cities)[number] | undefined;
  const cityOf = ({ cityName }: SampleDriver) =>
    city ?? cities.find(({ label }) => label === `${cityName}市`) ?? cities[0];
  return answersTo(operations, {
    getDriverCityInfo: (_, driver) => {
      const { value: cityId, label: cityName } = cityOf(driver);
      return { cityId, cityName };
    },
    getCityData: () => regions,
    submitChangeCity: ({ destCityId }, driver) => {
      const chosen = cities.find(({ value }) => value === destCityId);
      // Comparing objects works because both come from the same cities array.
      if (!chosen || chosen === cityOf(driver)) throw new Refusal('目的城市与当前城市相同');
      city = chosen;
    },
    cancellation: () => {},
  });
};
