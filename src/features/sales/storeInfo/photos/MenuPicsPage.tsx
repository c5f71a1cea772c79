import { ScrollView, StyleSheet } from 'react-native';
import { deviceWidth } from '#/common-components/sales/palette';
import { EmptyPlaceholder } from '#/common-components/sales/placeholders';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { PhotoGrid } from '../../blocks/photos/PhotoGrid';

const GAP = 15;

/** The photos of a merchant's menu to look at. */
export default class MenuPicsPage extends PageBase {
  override render() {
    const photos: string[] = this.getParam('urls') || [];
    return (
      <SalesPage title="菜单照片" onPressLeft={this.goBack}>
        <ScrollView contentContainerStyle={styles.page}>
          {photos.length === 0 && <EmptyPlaceholder />}
          <PhotoGrid images={photos} size={(deviceWidth - 32 - GAP) / 2} style={styles.photos} />
        </ScrollView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ page: { padding: 16 }, photos: { gap: GAP } });
