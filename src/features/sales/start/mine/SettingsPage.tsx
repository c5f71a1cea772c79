/*
 * Lets the user pick the camera on Android, takes feedback on every platform, and shows the
 * version at the bottom. The camera setting lives in imagePickerManager; the state holds a copy,
 * read when the page is made, so that the switch renders. Feedback leaves as a captured exception
 * of level "info", not through a service call of this page. Both actions are counted as clicks
 * together with the user's id.
 */
import { Platform, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { host } from '#/platform/host';
import { reportFault } from '#/shell/common/reportFault';
import { captureException } from '#/shell/common/reports';
import { submitOnce } from '#/shell/common/submitOnce';
import { scriptBuild } from '#/shell/sales/appVersion';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { imagePickerManager } from '#/shell/sales/photos/imagePickerManager';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { ScrollView, TextInput } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { Item } from '#/ui/sales/formRows/Item';
import { Switch } from '#/ui/sales/Switch';
import { FieldCard } from '../../blocks/formRows/FieldCard';

const clicks = salesClickIds.ViewSettings;

/**
 * Shown below the switch while the custom camera is on: why it exists, and that turning it off
 * brings back the system's camera.
 */
const whileOn =
  '自定义相机是为了解决在拜访过程中拍照出现闪退的问题，功能相对单一。如果您没有类似问题可以关闭该设置，关闭该设置后拜访拍照将使用系统内相机。';
/**
 * Shown while it is off: advises turning it on when photos during a visit often end in a crash.
 */
const whileOff =
  '如果您在拜访拍照过程中经常出现闪退情况，建议您开启该设置。开启设置后，拜访拍照将使用自定义相机，可以避免拍照闪退情况的发生。';

interface State {
  usesOwnCamera: boolean;
  feedback: string;
  version: string;
}

/** Which camera takes photos on Android, and a word to those who make the app. */
export default class SettingsPage extends PageBase<object, State> {
  /**
   * Read once when the page is made; a later change of the setting from elsewhere wouldn't move
   * the switch.
   */
  override state: State = {
    usesOwnCamera: imagePickerManager.isCustomCameraAndroid,
    feedback: '',
    version: '',
  };

  /**
   * The build number comes asynchronously, so the version line is empty at first. App version 3.1
   * and build 42 would show as "3.1-42". A failure is reported and leaves the line empty, while
   * the rest of the page works on.
   */
  override componentDidMount() {
    scriptBuild()
      .then(build => this.setState({ version: `${host.device.appVersion}-${build}` }))
      .catch(reportFault);
  }

  /**
   * The extra parameters are spread last, so one named sale_id would replace the user's own.
   */
  private report(click: number, params: object = {}) {
    this.clickTrace(click, { sale_id: sessionInfo.app.sales_id, ...params });
  }

  /**
   * Has to write both places: the manager's flag is the setting itself, and the state only makes
   * the switch and the note follow. The click is counted with "2" for on and "1" for off.
   */
  private readonly chooseCamera = (usesOwnCamera: boolean) => {
    this.report(clicks.settingCamera, { switchingstate: usesOwnCamera ? '2' : '1' });
    imagePickerManager.isCustomCameraAndroid = usesOwnCamera;
    this.setState({ usesOwnCamera });
  };

  /**
   * The typed text becomes the message of the error, and the name marks it as user feedback among
   * the other reports. The field is cleared after the toast, so if that rejects, the text is still
   * there.
   */
  private readonly submit = submitOnce(async () => {
    this.report(clicks.feedBack);
    const feedback = new Error(this.state.feedback);
    feedback.name = '用户反馈';
    captureException(feedback, { level: 'info' });
    await nativeBridge.showToast('提交成功', 'success');
    this.setState({ feedback: '' });
  });

  /**
   * The page is told that it has input while the feedback isn't empty, the same test that enables
   * the submit button. The camera row is for Android alone, as is the setting behind it.
   */
  override render() {
    const { usesOwnCamera, feedback, version } = this.state;
    return (
      <SalesPage title="设置" safe hasInput={!isEmpty(feedback)}>
        <ScrollView contentContainerStyle={styles.content}>
          {Platform.OS === 'android' && (
            <View>
              <Item
                title="自定义相机"
                wrap={styles.row}
                right={
                  <View style={styles.switch}>
                    <Switch checked={usesOwnCamera} onChange={this.chooseCamera} />
                  </View>
                }
              />
              <Text style={styles.note}>{usesOwnCamera ? whileOn : whileOff}</Text>
            </View>
          )}
          <FieldCard
            title="问题反馈"
            extra={
              <Button
                type="primary"
                size="small"
                width={50}
                height={28}
                fontSize={14}
                disabled={isEmpty(feedback)}
                onPress={this.submit}
              >
                提交
              </Button>
            }
          >
            <TextInput
              multiline
              style={styles.input}
              placeholder="在使用的过程中如有问题和建议，期待您的意见。"
              value={feedback}
              onChangeText={text => this.setState({ feedback: text })}
            />
          </FieldCard>
        </ScrollView>
        <Text style={styles.version}>{version}</Text>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 12 },
  row: { paddingVertical: 10 },
  switch: { flex: 1, alignItems: 'flex-end' },
  note: { padding: 16, fontSize: 12, lineHeight: 18, color: colors.grey, backgroundColor: colors.white },
  input: {
    minHeight: 120,
    padding: 0,
    fontSize: 14,
    lineHeight: 20,
    color: colors.ink,
  },
  version: { padding: 16, fontSize: 12, textAlign: 'center', color: colors.lightGrey },
});
