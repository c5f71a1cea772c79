/*
 * Lists the suppliers of a branch line on the shared receiving page, and receives goods by a code.
 */
import { announce } from '#/shell/driver/announce';
import { callsOf } from '#/shell/driver/feature';
import { ReceivingListPage } from '../receiving/ReceivingListPage';
import { branchCheckOperations } from './operations';

const { getCheckContainerList, getFilter, deliverOver, receiveCheckByScanCode } =
  callsOf(branchCheckOperations);

/** The suppliers of a branch line. */
export default class SupplierListPage extends ReceivingListPage {
  get calls() {
    return { list: getCheckContainerList, filter: getFilter, deliverOver };
  }

  async check(codeStr: string, content: object) {
    try {
      // `codeStr` stands last so that the given code wins over one already in the request, such as
      // that of the link.
      const request = { ...(await this.request(content)), codeStr };
      const answer = await receiveCheckByScanCode(request);
      this.result.current?.show(answer);
      announce(answer);
      this.reloadAll();
    } catch (failure) {
      // Called without an answer for a failure, which is then thrown on to the caller.
      announce();
      throw failure;
    }
  }
}
