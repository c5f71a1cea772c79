import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import { PageBase } from '#/shell/sales/PageBase';
import { ChoicePage } from '../../blocks/choice/ChoicePage';

interface Params {
  title?: string;
  list?: ChoiceOption[];
  callback?: (chosen: ChoiceOption[]) => void;
}

/** Lets whoever opens it ask for several options of a list. */
export default class ConfirmGoodsPage extends PageBase<Params> {
  override render() {
    const { title = '', list = [], callback } = this.params ?? {};
    return (
      <ChoicePage
        multiple
        title={title}
        options={list}
        onBack={() => this.goBack()}
        onSubmit={chosen => {
          callback?.(chosen);
          this.goBack();
        }}
      />
    );
  }
}
