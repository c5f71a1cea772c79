import { StyleSheet, Text } from 'react-native';
import { ImageUpView } from '#/features/sales/blocks/formRows/ImageUpView';
import { InputView } from '#/features/sales/blocks/formRows/InputView';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** What the photos should show. */
  photoNote?: string;
  images: string[];
  onChangeImages: (ids: string[]) => void;
  onUpload?: () => void;
  remark: string;
  onChangeRemark: (text: string) => void;
  onFocusRemark?: () => void;
}

/** How an application ends: photos of the goods, what is wrong with them, and when to expect an answer. */
export const ProofRows = ({
  photoNote = '添加问题商品图片(必须)，最多上传4张图片',
  images,
  onChangeImages,
  onUpload,
  remark,
  onChangeRemark,
  onFocusRemark,
}: Props) => (
  <>
    <ImageUpView must desc={photoNote} value={images} onChange={onChangeImages} didClick={onUpload} />
    <InputView
      must
      placeholder="请描述申请售后的原因，内容最多不超过200字"
      value={remark}
      onChange={onChangeRemark}
      onFocus={onFocusRemark}
    />
    <Text style={styles.note}>提交后会在24小时内为您进行处理，可在售后单中查询售后进度</Text>
  </>
);

const styles = StyleSheet.create({
  note: { paddingHorizontal: 16, fontSize: 12, lineHeight: 18, textAlign: 'center', color: colors.grey },
});
