import { PageBase } from '#/shell/driver/PageBase';
import type { RouteName } from '#/shell/driver/routeNames';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { CStyleSheet, FlatList, Text, TouchableOpacity } from '#/ui/common/primitives';
import { PagesData } from './pagesData';

const TEST_CALL = { phone: '13800000000', requestId: '1', type: '2' };

/** Opens driver pages without a server's word. */
export default class RouteTestPage extends PageBase {
  override render() {
    return (
      <PageView>
        <NavigationBar
          title="路由测试页面"
          type="primary"
          right="测试按钮"
          onPressRight={() => this.serverJumpTo({ action_type: 'call', action_content: TEST_CALL })}
        />
        <FlatList
          data={PagesData}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item: { name, route } }) => (
            <TouchableOpacity style={styles.entry} onPress={() => this.goPage(route as RouteName)}>
              <Text style={styles.name}>{name}</Text>
            </TouchableOpacity>
          )}
        />
      </PageView>
    );
  }
}

const styles = CStyleSheet.create({
  entry: {
    height: 44,
    marginTop: 12,
    marginHorizontal: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E5E5E5',
  },
  name: { fontSize: '$font_size', color: '$text_color' },
});
