import { StyleSheet, Text, View } from 'react-native';
import type { Answers } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { ImageUploader } from '#/shell/sales/photos/ImageUploader';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { showMenuExamples } from './menuExamples';

interface Params extends Answers<string[]> {
  urls?: string[];
  maxCount?: number;
  showPhotoLibrary?: boolean;
}

/** Edits the photos of a merchant's menu, and hands them over when they are saved. */
export default class MenuPhotosPage extends PageBase<Params, { urls: string[] }> {
  private readonly given: string[] = this.getParam('urls') || [];
  override state = { urls: this.given };

  private readonly showExamples = () => {
    this.clickTrace(salesClickIds.ViewUploadMenuPhoto.demo);
    showMenuExamples();
  };

  override render() {
    const { maxCount = 30, showPhotoLibrary = false } = this.params ?? {};
    return (
      <SalesPage
        title="上传菜单照片"
        hasInput={this.state.urls !== this.given}
        right={
          <Button type="primary" size="small" width={56} onPress={() => this.handBack(this.state.urls)}>
            保存
          </Button>
        }
      >
        <View style={styles.photos}>
          <View style={styles.line}>
            <Text style={styles.hint}>请上传商家菜单照片，要保证清晰哦～</Text>
            <Text accessibilityRole="button" style={styles.link} onPress={this.showExamples}>
              查看示例
            </Text>
          </View>
          <ImageUploader
            value={this.state.urls}
            onChange={urls => this.setState({ urls })}
            maxCount={maxCount}
            lineCount={3}
            showPhotoLibrary={showPhotoLibrary}
            delTip="确定删除此菜单照片？"
            imageParams={{ compressImageQuality: 1 }}
          />
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  photos: { flexShrink: 1, marginTop: 12, padding: 16, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  hint: { flex: 1, fontSize: 12, color: colors.grey },
  link: { paddingVertical: 8, fontSize: 12, color: colors.blue },
});
