import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import { ChoicePage } from '#/features/sales/blocks/choice/ChoicePage';
import type { Answers, Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';

const OTHER = 'other';

interface Params extends Answers<{ chosen: ChoiceOption[]; text: string }> {
  companyId: Id;
  title?: string;
  list?: ChoiceOption[];
  max?: number;
}

/** Lets whoever opens it ask for several options of a list, one of which may have to be put into words. */
export default class MultipleSelectionPage extends PageBase<Params> {
  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  override render() {
    const { title = '', list = [], max } = this.params ?? {};
    return (
      <ChoicePage
        multiple
        max={max}
        title={title}
        options={list}
        other={{ value: OTHER, acceptsBlanks: true }}
        onSubmit={(chosen, text) =>
          this.handBack({ chosen, text: chosen.some(({ value }) => value === OTHER) ? text : '' })
        }
      />
    );
  }
}
