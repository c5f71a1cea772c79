import { endAboveEdge } from '#/ui/common/layout/measures';
import { RefreshControl, ScrollView, type ScrollViewProps } from '#/ui/common/primitives';
import { useRefresh } from './keepFresh';

/** What a page shows below its title, down to the phone's lower edge. Pulling it down asks again for all answers on the page. */
export const PageScroll = ({ contentContainerStyle, ...props }: ScrollViewProps) => (
  <ScrollView
    refreshControl={<RefreshControl onRefresh={useRefresh()} />}
    {...props}
    contentContainerStyle={[endAboveEdge, contentContainerStyle]}
  />
);
