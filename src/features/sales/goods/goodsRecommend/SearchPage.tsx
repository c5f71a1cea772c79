import { observer } from 'mobx-react';
import type { ComponentProps } from 'react';
import type { PageProps } from '#/platform/navigation';
import type { KnownRoutes } from '#/shell/sales/routeNames';
import GoodsSearchPage from './GoodsSearch';
import ReportSearchPage from './ReportSearch';

// Only the page of a route is drawn anew by itself when something changes that it reads.
const GoodsSearch = observer(GoodsSearchPage);
const ReportSearch = observer(ReportSearchPage);

type ReportProps = ComponentProps<typeof ReportSearch>;
type Params = NonNullable<ReportProps['navigation']['state']['params']> & { isReport?: boolean };

/** Searches goods for a merchant: to mark favourites, or to report some whose price he wants guaranteed. */
export default (props: PageProps<Params, KnownRoutes>) =>
  props.navigation.state.params?.isReport ? <ReportSearch {...props} /> : <GoodsSearch {...props} />;
