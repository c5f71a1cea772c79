import { operation } from '#/shell/sales/operation';

export const pageFeedbackOperations = {
  pageFeedback: operation<
    unknown,
    { page_sign?: string; page_name: string; content: string; image_urls: string[] }
  >({ once: ['page_name'], asSalesperson: true }),
};
