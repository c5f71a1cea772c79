import { apiConstant } from '#/shell/driver/environment';
import { jumpTo } from '#/shell/driver/jumpTo';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { sessionInfo } from '#/shell/driver/session';
import { colors } from '#/ui/common/theme/colors';

async function ask(title: string, msg: string, yes: string, page: string) {
  const key = await nativeBridge.alert({
    title,
    msg,
    buttons: [
      { name: yes, key: 'confirm', textColor: '#0DAF52', backgroundColor: colors.white },
      { name: '取消', key: 'cancel', textColor: '#262626', backgroundColor: colors.white },
    ],
  });
  if (key === 'confirm')
    jumpTo({ actionType: 'page', actionContent: `${apiConstant.H5_URL}h5#/contract/${page}` });
}

/** Whether the driver may work. One whose contract isn't signed yet is asked to sign it first. */
export function checkContract() {
  const user = sessionInfo.userInfo;
  if (!user) return false;
  const { userNo, hasCertificate, hasUnSignedContract } = user;
  if (hasUnSignedContract !== 1) return true;
  if (hasCertificate === 1) {
    ask('签署电子协议', '签署电子协议后才可以接单', '签署', 'TripartiteContract');
  } else {
    const query = `userNo=${userNo}&hasCertificate=${hasCertificate}&hasUnSignedContract=${hasUnSignedContract}`;
    ask('申请个人数字证书', '证书用于签署电子合同', '申请', `RequestCertificateComponent?${query}`);
  }
  return false;
}
