import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { Form } from '#/ui/sales/Form';
import { KZModal } from '#/ui/sales/KZModal';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { VisitStore } from '../VisitStore';

interface Props {
  visible: boolean;
  visit: VisitStore;
  /** Ends the visit, with the summary or without one. */
  onEnd: (hasContent: boolean) => void;
  onClose: () => void;
}

/** Asks for a summary of the visit, which stays in its form until the visit has ended. */
export const SummaryPopup = observer(({ visible, visit, onEnd, onClose }: Props) => (
  <KZModal
    transparent
    closable
    closeIcon={<StaticIcon icon="icon/new/icon_grey_close" size={12} />}
    visible={visible}
    title="您要总结一下本次拜访吗？"
    onClose={onClose}
  >
    <Form.TextArea
      value={visit.formData.visit_content}
      maxLength={1000}
      showIcon={false}
      placeholder="请输入不少于5个字的拜访内容"
      style={styles.text}
      onGetText={text => visit.formChange('visit_content', text)}
    />
    <Button type="primary" onPress={() => onEnd(true)}>
      提交
    </Button>
    <Button style={styles.skip} textStyle={styles.skipText} onPress={() => onEnd(false)}>
      跳过,直接结束
    </Button>
  </KZModal>
));

const styles = StyleSheet.create({
  text: { marginVertical: 16 },
  skip: { marginTop: 12 },
  skipText: { color: colors.blue },
});
