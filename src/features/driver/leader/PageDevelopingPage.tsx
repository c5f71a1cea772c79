import { imgUrl } from '#/platform/images';
import { DriverPage } from '#/shell/driver/DriverPage';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import { pageTitle } from './pageTitle';

interface Params {
  title?: string;
}

/** Stands for pages that services link to before they are there. */
export default class PageDevelopingPage extends PageBase<Params> {
  override render() {
    return (
      <DriverPage title={pageTitle(this.getParam('title'), '缺省页面')}>
        <View style={styles.content}>
          <FastImage style={styles.image} source={{ uri: imgUrl('common/icon_empty') }} />
          <Text style={styles.text}>正在努力开发中</Text>
        </View>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  image: { width: 120, height: 120 },
  text: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
});
