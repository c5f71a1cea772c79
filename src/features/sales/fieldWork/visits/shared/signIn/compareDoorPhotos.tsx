import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { popupCard } from '#/features/sales/blocks/popupCard';
import { certificationPage } from '#/features/sales/merchants/merchantDetail/shared/certificationPage';
import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { isEmpty } from '#/platform/functions';
import { imageURL, imgUrl } from '#/platform/images';
import { isYes } from '#/platform/numbers';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import type { PageMoves } from '#/shell/sales/withGoPage';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { visitOperations } from '../../operations';
import type { DoorPhotos } from '../../records';

const { compareVisitPicWithFacadePic } = callsOf(visitOperations);

const Photo = ({ id, caption }: { id?: string; caption: string }) => (
  <View style={styles.tile}>
    <ImageBackground source={{ uri: imgUrl('icon/corner_shape', false) }} style={styles.frame}>
      {!isEmpty(id) && <FastImage source={{ uri: imageURL(id) }} style={styles.photo} />}
    </ImageBackground>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

interface Options extends DoorPhotos {
  title: string;
  /** Opens the page that corrects the certified photo. */
  correct: () => void;
}

const showDoorPhotos = ({ title, visit_pic, facade_pic, correct }: Options) =>
  popupCard(title, close => (
    <>
      <View style={styles.row}>
        <Photo id={visit_pic} caption="拜访门头照" />
        <Photo id={facade_pic} caption="资质认证照" />
      </View>
      <Text numberOfLines={2} style={styles.question}>
        请核对拜访门头照与资质认证门头照是否相同,如不相同请修改"资质认证"门头照
      </Text>
      <View style={styles.row}>
        <Button style={[styles.button, styles.outlined]} onPress={close}>
          取消
        </Button>
        <Button
          type="primary"
          style={styles.button}
          onPress={() => {
            close();
            correct();
          }}
        >
          去修改
        </Button>
      </View>
    </>
  ));

/** After a visit: asks whether the certified photo of the merchant's door still shows his door, if the service wants that. */
export async function compareDoorPhotos(
  { companyId, visitSettings, isVisitedInSteps }: MerchantStore,
  open: PageMoves['goPage'],
) {
  if (!isYes(visitSettings.compare_visitpic_with_facadepic)) return;
  try {
    const { pic_list, is_show_pic_compare } = await compareVisitPicWithFacadePic({ company_id: companyId });
    if (isEmpty(pic_list) || Number(is_show_pic_compare) === 0) return;
    showDoorPhotos({
      ...pic_list,
      title: isVisitedInSteps ? '签到成功' : '拜访成功',
      correct: () => open('RNWebView', certificationPage(companyId)),
    });
  } catch (failure) {
    reportFault(failure);
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  tile: { flex: 1, gap: 8 },
  frame: { aspectRatio: 1, padding: 6 },
  photo: { flex: 1 },
  caption: { fontSize: 12, textAlign: 'center', color: colors.darkGrey },
  question: { fontSize: 13, lineHeight: 20, color: colors.ink },
  button: { flex: 1 },
  outlined: { borderWidth: 1, borderColor: colors.lightGrey },
});
