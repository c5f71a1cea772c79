import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import type { Answers, Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { ChoicePage } from '../../blocks/choice/ChoicePage';

interface Params extends Answers<ChoiceOption<Id>[]> {
  title?: string;
  list?: ChoiceOption<Id>[];
}

/** Lets whoever opens it ask for several options of a list. */
export default class ConfirmGoodsPage extends PageBase<Params> {
  override render() {
    const { title = '', list = [] } = this.params ?? {};
    return <ChoicePage multiple title={title} options={list} onSubmit={this.handBack} />;
  }
}
