import { StyleSheet, Text, View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StoredPicture } from '#/ui/sales/StoredPicture';
import { taskOperations } from '../operations';
import type { SkuFeedback } from '../records';
import type { SkuTask } from '../shared/records';
import { SkuRow } from './SkuRow';

const { getSkuSubmitDetail } = callsOf(taskOperations);

interface Params {
  itemDetail?: SkuTask;
}

/** What was said about a SKU warning. */
export default class SkuFeedbackDetailPage extends PageBase<Params> {
  private readonly task: SkuTask = this.getParam('itemDetail') || {};

  private readonly load = async (): Promise<SkuFeedback> =>
    (await getSkuSubmitDetail({ id: this.task.id })).submitDetail ?? {};

  override render() {
    return (
      <SalesPage title="查看反馈">
        <PageScroll>
          <SkuRow task={this.task} />
          <AnswerView load={this.load}>
            {({ submit_reason_name, desc, images = [] }) => (
              <View style={styles.block}>
                <Text style={styles.label}>反馈类型:</Text>
                <Text style={styles.text}>{submit_reason_name}</Text>
                <Text style={styles.label}>问题描述:</Text>
                <Text style={styles.text}>{desc}</Text>
                {images.length > 0 && (
                  <>
                    <Text style={styles.label}>照片凭证:</Text>
                    <View style={styles.photos}>
                      {images.map(id => (
                        <StoredPicture key={id} name={id} size={72} style={styles.photo} />
                      ))}
                    </View>
                  </>
                )}
              </View>
            )}
          </AnswerView>
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  block: { marginTop: 12, padding: 16, backgroundColor: colors.white },
  label: { marginBottom: 8, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { marginBottom: 16, fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  photo: { borderRadius: 2 },
});
