import { NavigationBar, PageView } from '#/common-components/layout';
import type { PageProps } from '#/platform/navigation';
import { goBack } from '#/shell/common/pageNavigation';

/** Stands in for a page that is still to be built: a title bar with the name of the route. */
export function UnbuiltPage({ navigation }: PageProps) {
  return (
    <PageView>
      <NavigationBar
        title={navigation.state.routeName}
        type="primary"
        numberOfTitleLines={1}
        onPressLeft={() => goBack(navigation)}
      />
    </PageView>
  );
}
