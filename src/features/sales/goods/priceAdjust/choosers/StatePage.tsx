import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import { ChoicePage } from '#/features/sales/blocks/choice/ChoicePage';
import type { Answers } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';

export const ALL_STATES = -1;

const states = [
  { label: '全部', value: ALL_STATES },
  { label: '待审核', value: 0 },
  { label: '已通过', value: 1 },
  { label: '未通过', value: 2 },
  { label: '已失效', value: 3 },
];

/** Asks how far the requests shall have come. */
export default class StatePage extends PageBase<Answers<ChoiceOption<number>>> {
  override render() {
    return (
      <ChoicePage
        title="选择状态"
        heading="审核状态"
        options={states}
        submitText="确定"
        onSubmit={([state]) => this.handBack(state)}
      />
    );
  }
}
