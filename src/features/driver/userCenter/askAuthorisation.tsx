import { getRecord, setRecord } from '#/platform/storage';
import { jumpTo } from '#/shell/driver/jumpTo';
import { richTextUrl } from '#/shell/driver/richText';
import { loginInfo } from '#/shell/driver/session';
import { KZModal } from '#/ui/common/KZModal';
import { confirmAction } from '#/ui/common/popups/ModalAlertView';
import { CStyleSheet, Text } from '#/ui/common/primitives';

/** Where the phone keeps which drivers have agreed. */
export const KZStorageConstant = {
  DIALOG_WALLET_SHOW: 'dialog_wallet_show',
  DIALOG_INCOME_SHOW: 'dialog_income_show',
};

const authorisations = {
  wallet: {
    key: KZStorageConstant.DIALOG_WALLET_SHOW,
    service: '司机钱包功能',
    link: '《Quendry司机钱包功能相关服务个人信息授权书》',
    text: '1000856',
  },
  income: {
    key: KZStorageConstant.DIALOG_INCOME_SHOW,
    service: '我的收入功能',
    link: '《Quendry司机我的收入相关服务个人信息授权书》',
    text: '1000853',
  },
};

/** Whether the driver agrees to the use of his data, which he is asked only until he has. */
export async function mayUseData(kind: keyof typeof authorisations) {
  const { key, service, link, text } = authorisations[kind];
  const driver = (await loginInfo())?.userNo;
  const agreed = await getRecord<unknown>(key);
  const others = Array.isArray(agreed) ? agreed : [];
  if (others.includes(driver)) return true;
  const read = () => jumpTo({ actionType: 'page', actionContent: richTextUrl(text) });
  const content = (
    <Text style={styles.text}>
      {`为了保障您的合法权益，在首次使用Quendry司机${service}相关服务（“服务”）前，您应当阅读并遵守`}
      <Text style={styles.link} onPress={read}>
        {link}
      </Text>
      。点击确认默认同意获取您的授权。
    </Text>
  );
  const hasAgreed =
    (await KZModal.alert('提示', content, [{ text: '取消' }, confirmAction])) === confirmAction.text;
  if (hasAgreed) setRecord(key, [...others, driver]);
  return hasAgreed;
}

const styles = CStyleSheet.create({
  text: { fontSize: 14, lineHeight: 22, color: '$text_color' },
  link: { color: '$primary_color' },
});
