import { isEmpty } from '#/platform/functions';
import { PageBase } from '#/shell/sales/PageBase';
import { KeywordInput } from './KeywordInput';

interface Params {
  value?: string;
  callBack?: (keyword: string) => void;
}

/** Changes the keyword of the page that opened it. */
export default class KeywordPage extends PageBase<Params> {
  private readonly value: string = this.params?.value ?? '';

  private readonly submit = (keyword: string) => {
    if (isEmpty(keyword) && keyword !== this.value) return;
    this.goBack();
    if (!isEmpty(keyword)) this.params?.callBack?.(keyword);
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
