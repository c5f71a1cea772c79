/*
 * Answers the count of unread messages with the same three categories for everyone; category 3 has
 * none waiting.
 */
import { messageOperations } from '#/features/sales/messages/operations';
import { type Handlers, salesAnswersTo } from '../sample';

export default (): Handlers =>
  salesAnswersTo(messageOperations, {
    messageGetUnReadCount: () => ({
      items: [
        { category: 1, count: 3 },
        { category: 2, count: 12 },
        { category: 3, count: 0 },
      ],
    }),
  });
