import { ChoicePage } from '#/features/sales/blocks/choice/ChoicePage';
import { PageBase } from '#/shell/sales/PageBase';

export const ALL_STATES = -1;

const states = [
  { label: '全部', value: ALL_STATES },
  { label: '待审核', value: 0 },
  { label: '已通过', value: 1 },
  { label: '未通过', value: 2 },
  { label: '已失效', value: 3 },
];

interface Params {
  callBack?: (status: number, label: string) => void;
}

/** Asks how far the requests shall have come, and hands that to `callBack`. */
export default class StatePage extends PageBase<Params> {
  override render() {
    return (
      <ChoicePage
        title="选择状态"
        heading="审核状态"
        options={states}
        submitText="确定"
        onBack={this.goBack}
        onSubmit={([{ value, label }]) => {
          this.goBack();
          this.params?.callBack?.(value, label);
        }}
      />
    );
  }
}
