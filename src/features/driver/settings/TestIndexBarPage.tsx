import { DriverPage } from '#/shell/driver/DriverPage';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { TouchIndexBar } from './TouchIndexBar';

/** Shows developers the index bar alone. */
export default class TestIndexBarPage extends PageBase {
  override render() {
    return (
      <DriverPage title="TestIndexBarPage">
        <Text>在右侧滑动</Text>
        <View style={styles.index}>
          <TouchIndexBar indexArray={[...'ABCDEFGHIJKLMN']} />
        </View>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({ index: { flex: 1, alignItems: 'flex-end', justifyContent: 'center' } });
