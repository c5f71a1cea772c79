/*
 * Answers what the app's frame asks: the settings for the position someone works in, and the login
 * by ticket. Settings are mostly the same for everybody; the position decides on leaf
 * organisation, manager view and tab icons.
 */
import { shellOperations } from '#/shell/sales/operations';
import { loginAnswer, salespeople } from '#dev/samples/salespeople';
import { type Handlers, Refusal, salesAnswersTo } from '../sample';

/** The service lays out the tabs of who works here, with the home page that consists of its cards. */
const LAID_OUT_POSITION = 7103;
/**
 * One image name yields both states: tabbar_my when selected and tabbar_my_unselect otherwise, the
 * same for both sizes.
 */
const icons = Object.entries({
  HomePageNew: 'tabbar_home',
  ListMode: 'tabbar_store',
  Message: 'tabbar_message',
  Tools: 'tabbar_tool',
  Mine: 'tabbar_my',
}).map(([front, image]) => ({
  front,
  icon: {
    selected_x2: image,
    selected_x3: image,
    default_x2: `${image}_unselect`,
    default_x3: `${image}_unselect`,
  },
}));

/** The operations that several features use. */
export default (): Handlers =>
  salesAnswersTo(shellOperations, {
    getUserConfig: ({ positionId }, person) => {
      // An unknown position leaves this undefined, and both flags that depend on it become 0.
      const position = person.positions.find(({ position_id }) => position_id === positionId);
      return {
        manage_model: {
          display_im: 1,
          is_show_commission: 1,
          is_company_need: 1,
          open_location: 1,
          image_quality: 0.4,
          show_public: 1,
          business_line: { platform: 1 },
          pick_company: 1,
          boot_company: 1,
          tools: { public_assign: 1 },
          org_info: { is_leaf: position?.role_code === 112 ? 1 : 0 },
          sale_manager_app: position?.isDistrictManager ? 1 : 0,
          icons: positionId === LAID_OUT_POSITION ? icons : undefined,
        },
      };
    },
    passportTicket: ({ passport_ticket }) => {
      // A ticket is the word ticket, a hyphen and the sales_id; without a match the login is
      // refused.
      const person = salespeople.find(({ sales_id }) => passport_ticket === `ticket-${sales_id}`);
      if (!person) throw new Refusal('登录凭证已失效');
      return loginAnswer(person);
    },
  });
