import { isPhoneNum } from '#/shell/common/text';
import { CRM_MOBILE, PASSPORT_URL, SSO_URL } from '#/shell/sales/environment';

/** The knowledge base for whoever isn't signed in. */
export const helpPage = () => ({ title: '知识库', webUrl: `${CRM_MOBILE}/knowledgesNoAuth` });

/** Where a forgotten password is replaced: users who sign in with their phone number have another service. */
export const passwordPage = (name: string) => ({
  title: '重置密码',
  webUrl: isPhoneNum(name)
    ? `${PASSPORT_URL}/#/resort-no`
    : `${SSO_URL}/user/retrieve?username=${encodeURIComponent(name)}`,
});
