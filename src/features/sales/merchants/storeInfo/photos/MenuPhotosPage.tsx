import { StyleSheet, Text, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { ImageUploader } from '#/shell/sales/photos/ImageUploader';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StoreInfoForm } from '../form/StoreInfoForm';
import { submitStoreInfo } from '../form/submitStoreInfo';
import { showMenuExamples } from './menuExamples';

interface Limits {
  maxCount?: number;
  showPhotoLibrary?: boolean;
}

interface Params extends Answers<string[]>, Limits {
  urls?: string[];
  companyId?: Id;
}

/**
 * Edits the photos of a merchant's menu. When they are saved, the form that asked gets them. Links open the page without
 * one: then it stores them itself.
 */
export default class MenuPhotosPage extends PageBase<Params, { urls: string[] }> {
  private readonly given: string[] = this.getParam('urls') || [];
  override state = { urls: this.given };
  private readonly form = this.isChooser
    ? undefined
    : new StoreInfoForm(this.getParam('companyId') ?? '', false);

  override componentDidMount() {
    if (this.form) this.checkParams(['companyId']);
    else this.keepState(`menu for the form of ${this.getParam('companyId')}`, 'urls');
  }

  private readonly load = async () => {
    const { form } = this;
    if (!form) return;
    await form.load();
    this.keepInput(`menu ${form.companyId}`, () => form.record, form.change);
  };

  private readonly showExamples = () => {
    this.clickTrace(salesClickIds.ViewUploadMenuPhoto.demo);
    showMenuExamples();
  };

  private renderPhotos(urls: string[], onChange: (urls: string[]) => void, limits: Limits) {
    const { maxCount = 30, showPhotoLibrary = false } = limits;
    return (
      <View style={styles.photos}>
        <View style={styles.line}>
          <Text style={styles.hint}>请上传商家菜单照片，要保证清晰哦～</Text>
          <Text accessibilityRole="button" style={styles.link} onPress={this.showExamples}>
            查看示例
          </Text>
        </View>
        <ImageUploader
          value={urls}
          onChange={onChange}
          maxCount={maxCount}
          lineCount={3}
          showPhotoLibrary={showPhotoLibrary}
          delTip="确定删除此菜单照片？"
          imageParams={{ compressImageQuality: 1 }}
        />
      </View>
    );
  }

  private renderStored(form: StoreInfoForm) {
    const { record, settings, changed } = form;
    const change = (menu_pics: string[]) => form.change({ menu_pics });
    const limits = { maxCount: settings.pic_count, showPhotoLibrary: settings.allow_album };
    return (
      <FormPage
        title="上传菜单照片"
        submitText="保存"
        load={this.load}
        hasInput={changed.size > 0}
        isComplete={changed.size > 0}
        onSubmit={() => submitStoreInfo(this, form)}
      >
        {this.renderPhotos(record.menu_pics ?? [], change, limits)}
      </FormPage>
    );
  }

  private readonly save = submitOnce(async () => this.handBack(this.state.urls));

  override render() {
    if (this.form) return isEmpty(this.form.companyId) ? null : this.renderStored(this.form);
    return (
      <SalesPage
        title="上传菜单照片"
        hasInput={this.state.urls !== this.given}
        right={
          <Button type="primary" size="small" width={56} onPress={this.save}>
            保存
          </Button>
        }
      >
        {this.renderPhotos(this.state.urls, urls => this.setState({ urls }), this.params ?? {})}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  photos: { flexShrink: 1, padding: 16, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  hint: { flex: 1, fontSize: 12, color: colors.grey },
  link: { paddingVertical: 8, fontSize: 12, color: colors.blue },
});
