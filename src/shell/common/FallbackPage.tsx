import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { PageBase } from './PageBase';

/** Shown for every route that an app doesn't know. */
export default class FallbackPage extends PageBase {
  override render() {
    return (
      <PageView>
        <NavigationBar title="页面加载错误" type="primary" />
        <View style={styles.middle}>
          <Text style={styles.text}>此页面不存在，请重启APP重新进入或联系运营人员 !</Text>
        </View>
      </PageView>
    );
  }
}

const styles = CStyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    paddingBottom: 80,
  },
  text: { fontSize: '$font_size_md', color: '$text_color_secondary', textAlign: 'center' },
});
