import type { PageProps } from '#/platform/navigation';
import GoodsSearch from './GoodsSearch';
import ReportSearch from './ReportSearch';

/** Searches goods for a merchant: to mark favourites, or to report some whose price he wants guaranteed. */
export default (props: PageProps) =>
  props.navigation.state.params?.isReport ? <ReportSearch {...props} /> : <GoodsSearch {...props} />;
