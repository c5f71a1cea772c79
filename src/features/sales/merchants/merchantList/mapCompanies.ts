import type { Coordinate } from '#/platform/host/contract';
import type { MapRegion } from '#/platform/ui/mapContract';
import { callsOf } from '#/shell/sales/feature';
import { coordinateOf } from '../../blocks/merchantMap/coordinate';
import { blockOperations, type MapCompany } from '../../blocks/operations';
import type { Tab } from './merchantLists';

const { getMapCompanyList, getPoiList } = callsOf(blockOperations);

export interface MapPlace extends Coordinate {
  title: string;
  company: MapCompany;
}

const point = (place?: Coordinate) => ({ lat: place?.latitude, lon: place?.longitude });

/** What a tab has in the part of the map that shows, at most 100 of them. */
export async function mapCompanies(tab: Tab, region: MapRegion, here?: Coordinate): Promise<MapPlace[]> {
  const ask = tab === 'clues' ? getPoiList : getMapCompanyList;
  const { companies = [] } = await ask({
    comp_type: { private: '1', public: '3', clues: undefined }[tab],
    area_id: '',
    sort_name: '7',
    sort_type: '1',
    point: point(here),
    center_point: point(region.center),
    mode: '2',
    radius: { from: '0km', to: '20km' },
    offset: 0,
    limit: 100,
    box_point: {
      top_left: point(region.leftTop),
      top_right: point(region.rightTop),
      bottom_left: point(region.leftBottom),
      bottom_right: point(region.rightBottom),
    },
  });
  return companies.flatMap(company => {
    const place = coordinateOf(company.location);
    return place ? { ...place, title: company.comp_name ?? '', company } : [];
  });
}
