/*
 * Lets the driver choose a reason for a difference on green-channel goods and add the photos and
 * remarks it asks for. The draft holds all the reasons with their edits plus the code of the
 * chosen one, and `chosen` joins the two wherever the reason is needed. The inherited page gets
 * its loading, checking, form and sending from the methods here.
 */
import type { PageParams } from '#/platform/navigation';
import type { TaskRequest } from '#/shell/driver/additionalTask/records';
import { callsOf } from '#/shell/driver/feature';
import { PhotoTaskItem } from '#/shell/driver/photos/PhotoTaskItem';
import {
  type PhotoPatch,
  type PhotoTask,
  photoComplaint,
  photoEntry,
  withPatch,
} from '#/shell/driver/photos/photoTask';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { Cell } from '#/ui/common/rows/cells';
import { chooseReason } from '../warehouse/chooseReason';
import { GoodsReportPage } from '../warehouse/GoodsReportPage';
import { GreenChannelCard } from './GreenChannelCard';
import { greenChannelOperations } from './operations';
import type { DifferenceReason, DifferenceReport, GreenChannelGoods } from './records';

const { mainCheckGreenChannelGetRnDiffDetail, mainCheckGreenChannelAdditionTaskSubmit } =
  callsOf(greenChannelOperations);

interface Draft {
  goods?: GreenChannelGoods;
  /** With the photos and the remarks that the driver has added to each. */
  reasons: DifferenceReason[];
  /**
   * Only the code is kept, not the reason itself: an edit replaces the reason's object, and a kept
   * one would be out of date.
   */
  code?: DifferenceReason['code'];
}

const chosen = ({ reasons, code }: Draft) => reasons.find(reason => reason.code === code);

/** Reports a difference on green-channel goods for the second time, with the proofs that its reason asks for. */
export default class DifferenceReportPage extends GoodsReportPage<DifferenceReport, Draft> {
  readonly title = '二次报差异';
  readonly submitType = 'commit';

  protected load(request?: PageParams) {
    return mainCheckGreenChannelGetRnDiffDetail(request);
  }

  protected send(request: TaskRequest) {
    return mainCheckGreenChannelAdditionTaskSubmit(request);
  }

  protected draftOf({ goods, reasons = [] }: DifferenceReport): Draft {
    // `code` stays unset, so the driver has to choose, even if there is just one reason.
    return { goods, reasons };
  }

  /**
   * The reason is checked first, since the photo rules belong to it.
   */
  protected complaint(draft: Draft) {
    const reason = chosen(draft);
    if (!reason) return '请选原因';
    return photoComplaint(reason.photoTask);
  }

  protected formOf(draft: Draft) {
    // The fallbacks let the form be built without a chosen reason, or for a reason that asks for
    // no photos.
    const { code, name, photoTask = {} } = chosen(draft) ?? {};
    const { photoArray, remarkContent, business } = photoEntry(photoTask);
    return { id: draft.goods?.header?.id, reason: { code, name }, photoArray, remarkContent, business };
  }

  protected renderForm(draft: Draft, change: (changes: Partial<Draft>) => void) {
    const { goods, reasons } = draft;
    const reason = chosen(draft);
    const choose = async () => {
      const choice = await chooseReason('请选择原因', reasons);
      // Closing the choice without a pick leaves the draft as it was. After a change, the photos
      // of the former reason stay in `reasons` and are back when it is chosen again.
      if (choice) change({ code: choice.code });
    };
    const edit = (task: PhotoTask, patch: PhotoPatch) => {
      const photoTask = withPatch(task, patch);
      // Compares by identity, which works because `reason` was found in this same array. With
      // reasons A, B, C and B chosen, the result is A, a copy of B with the new photo task, and C.
      // The `key` on the photo item gives each reason a fresh component.
      change({ reasons: reasons.map(other => (other === reason ? { ...other, photoTask } : other)) });
    };
    const photoTask = reason?.photoTask;
    return (
      <View style={styles.form}>
        {goods && <GreenChannelCard goods={goods} />}
        <Cell
          title="提报原因"
          value={reason?.name ?? '请选择原因'}
          rightIcon="icon_right_outlined"
          onPress={choose}
          styles={reasonRow}
        />
        {photoTask && (
          <PhotoTaskItem key={reason.code} data={photoTask} changeContent={patch => edit(photoTask, patch)} />
        )}
      </View>
    );
  }
}

const reasonRow = CStyleSheet.create({ wrapper: { paddingHorizontal: 12 } });

const styles = CStyleSheet.create({
  form: { gap: 12 },
});
