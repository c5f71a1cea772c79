/*
 * Passes the text through unchecked; the minimum of five characters is enforced by
 * `VisitStore.endVisit`.
 */
import { InputView } from '#/features/sales/blocks/formRows/InputView';

interface Props {
  value: string;
  onChange: (text: string) => void;
}

/** What came of a visit. */
export const ContentCard = (props: Props) => (
  <InputView title="请填写拜访详情" maxLength={1000} placeholder="请输入不少于5个字的内容" {...props} />
);
