import { RefreshControl, ScrollView, type ScrollViewProps } from '#/ui/common/primitives';
import { useRefresh } from './keepFresh';

/** What a page shows below its title. Pulling it down asks again for all answers on the page. */
export const PageScroll = (props: ScrollViewProps) => (
  <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={useRefresh()} />} {...props} />
);
