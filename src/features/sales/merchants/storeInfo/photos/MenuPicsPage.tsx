import { StyleSheet } from 'react-native';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { deviceWidth } from '#/ui/common/theme/palette';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';

const GAP = 15;

interface Params {
  urls?: string[];
}

/** The photos of a merchant's menu to look at. */
export default class MenuPicsPage extends PageBase<Params> {
  override render() {
    const photos: string[] = this.getParam('urls') || [];
    return (
      <SalesPage title="菜单照片">
        <PageScroll contentContainerStyle={styles.page}>
          {photos.length === 0 && <EmptyPlaceholder />}
          <PhotoGrid images={photos} size={(deviceWidth - 32 - GAP) / 2} style={styles.photos} />
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ page: { padding: 16 }, photos: { gap: GAP } });
