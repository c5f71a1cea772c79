import Supercluster from 'supercluster';
import type { Coordinate } from '#/platform/host/contract';

interface Cluster<Place> extends Coordinate {
  key: string;
  count: number;
  places: () => Place[];
}

/** All places count, so that those beyond the edges are there when the map moves. */
const WORLD: [number, number, number, number] = [-180, -90, 180, 90];
/** Points between two marks that don't touch. */
const radius = 48;

/** Puts together the places that would cover each other, at whatever zoom the map has. */
export function clustersOf<Place extends Coordinate>(places: Place[]) {
  const index = new Supercluster<{ place: Place }, object>({ radius, extent: 256, maxZoom: 21 });
  index.load(
    places.map(place => ({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [place.longitude, place.latitude] },
      properties: { place },
    })),
  );
  return (zoom: number) =>
    index.getClusters(WORLD, zoom).map(({ geometry, properties }, position): Cluster<Place> => {
      const [longitude, latitude] = geometry.coordinates;
      const place = { longitude, latitude };
      if ('cluster_id' in properties) {
        const { cluster_id, point_count } = properties;
        const leaves = () => index.getLeaves(cluster_id, point_count).map(leaf => leaf.properties.place);
        return { ...place, key: `cluster ${cluster_id}`, count: point_count, places: leaves };
      }
      return { ...place, key: `place ${position}`, count: 1, places: () => [properties.place] };
    });
}
