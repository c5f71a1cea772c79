import { isEmpty } from '#/platform/functions';
import type { Answers } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { KeywordInput } from './KeywordInput';

interface Params extends Answers<string> {
  value?: string;
}

/** Changes the keyword of the page that opened it. */
export default class KeywordPage extends PageBase<Params> {
  private readonly value: string = this.params?.value ?? '';

  private readonly submit = (keyword: string) => {
    if (!isEmpty(keyword)) this.handBack(keyword);
    else if (keyword === this.value) this.goBack();
  };

  override render() {
    return (
      <KeywordInput
        autoFocus
        value={this.value}
        hintText="请输入关键字"
        showRight={false}
        onSubmit={this.submit}
        onLeave={() => this.goBack()}
      />
    );
  }
}
