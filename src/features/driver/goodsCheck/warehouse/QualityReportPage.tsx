import type { PageParams } from '#/platform/navigation';
import type { TaskRequest } from '#/shell/driver/additionalTask/records';
import { callsOf } from '#/shell/driver/feature';
import { photoComplaint, photoEntry } from '#/shell/driver/photos/photoTask';
import { GoodsReportPage } from './GoodsReportPage';
import { warehouseCheckOperations } from './operations';
import { type QualityDraft, QualityForm } from './QualityForm';
import type { QualityReport } from './records';

const { mainCheckGetQuality, submitCheckQuality } = callsOf(warehouseCheckOperations);

/** Reports goods that failed the quality check: how many, and why. */
export default class QualityReportPage extends GoodsReportPage<QualityReport, QualityDraft> {
  readonly title = '质检问题提报';
  readonly submitType = 'upload';
  /** Whether the quantity was deleted, and none typed since. The last one comes back when the field is left. */
  private isEmptied = false;

  protected load(request?: PageParams) {
    return mainCheckGetQuality(request);
  }

  protected send(request: TaskRequest) {
    return submitCheckQuality(request);
  }

  protected draftOf({ goods = {}, reasons = [], photoTask = {} }: QualityReport): QualityDraft {
    return { goods, reasons, photoTask, diffNum: 0 };
  }

  protected complaint({ diffNum, reason, photoTask }: QualityDraft) {
    if (this.isEmptied || !diffNum) return '请选择需要质检的数量';
    if (!reason) return '请选择质检不合格原因';
    return photoComplaint(photoTask);
  }

  protected formOf({ photoTask, goods, reason, diffNum }: QualityDraft) {
    const { sortedNum = 0, packWeight = 0 } = goods;
    const reasons = reason ? [{ code: reason.code, name: reason.name }] : [];
    return { ...photoEntry(photoTask), sortedNum, packWeight, reasons, diffNum };
  }

  protected renderForm(draft: QualityDraft, change: (changes: Partial<QualityDraft>) => void) {
    if (!draft.goods.sortedNum) return null;
    const onType = (text: string) => {
      this.isEmptied = text === '';
    };
    return <QualityForm draft={draft} change={change} onType={onType} />;
  }
}
