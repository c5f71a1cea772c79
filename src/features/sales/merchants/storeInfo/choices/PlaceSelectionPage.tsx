import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import { ChoicePage } from '#/features/sales/blocks/choice/ChoicePage';
import { same } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { OTHER_PLACE } from '../records';

interface Params extends Answers<{ id: Id; mark: string }> {
  list?: ChoiceOption<Id>[];
}

/** Asks what kind of place a store is in. */
export default class PlaceSelectionPage extends PageBase<Params> {
  override render() {
    const { list = [] } = this.params ?? {};
    return (
      <ChoicePage
        title="选择营业场景"
        options={list}
        other={{ value: OTHER_PLACE }}
        onSubmit={([{ value: id }], text) => this.handBack({ id, mark: same(id, OTHER_PLACE) ? text : '' })}
      />
    );
  }
}
