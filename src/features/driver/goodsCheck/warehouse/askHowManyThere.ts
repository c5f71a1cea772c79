import { isEmpty } from '#/platform/functions';
import { showStandardCheckModal } from '#/shell/driver/quantity/dialogs';
import type { GoodsRow, RowContent } from './records';

interface Question {
  warning: string;
  yes: string;
}

/** How much of the goods is there. A single piece needs no question; without a limit there is nothing to check. */
export async function askHowManyThere(
  { maxNum, minNum = 0, decimalLength }: RowContent,
  { header: { companyList: merchants = [] } }: GoodsRow,
  question: Question,
) {
  if (isEmpty(maxNum)) return undefined;
  if (maxNum <= 1) return maxNum;
  return showStandardCheckModal({
    title: `配送商户${merchants.length}家`,
    merchants,
    min: minNum,
    max: maxNum,
    start: maxNum,
    decimalLength,
    ...question,
  });
}
