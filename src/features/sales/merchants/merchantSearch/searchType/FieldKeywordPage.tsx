import { PageBase } from '#/shell/sales/PageBase';
import { KeywordInput } from './KeywordInput';
import type { OtherField } from './records';

interface Params {
  type?: Partial<OtherField>;
  isPublicOnly?: boolean;
  value?: string;
}

/** Takes the id, the address or the phone number to find merchants by. */
export default class FieldKeywordPage extends PageBase<Params> {
  private readonly type: Partial<OtherField> = this.params?.type ?? {};

  private readonly submit = (keyword: string) =>
    this.goPage('ViewSearchAllCompany', {
      keyword,
      field: this.type.key,
      isPublicOnly: this.params?.isPublicOnly,
    });

  override render() {
    return (
      <KeywordInput
        value={this.params?.value}
        hintText={`请输入${this.type.name ?? ''}`}
        onSubmit={this.submit}
        onLeave={() => this.goBack()}
      />
    );
  }
}
