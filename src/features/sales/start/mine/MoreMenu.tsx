/*
 * Wraps a "more" icon in a menu of the user's remaining pages and the way to sign out. The entries
 * are built on each render from the page's moves, and the session decides which of them are
 * offered.
 */
import { View } from 'react-native';
import { sessionInfo } from '#/shell/sales/session';
import { signOut } from '#/shell/sales/signOut';
import { type PageMoves, usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Icon } from '#/ui/common/icons/Icon';
import { Menu, type MenuOption, type WithMenu } from '#/ui/sales/Menu';

const clicks = salesClickIds.Mine;

function optionsOf({ goPage, clickTrace }: PageMoves): MenuOption[] {
  const entries = [
    {
      text: '我的银行卡',
      onSelect() {
        clickTrace(clicks.bankCard);
        goPage('ViewMyBankCard');
      },
    },
    {
      text: '组织架构',
      onSelect() {
        clickTrace(clicks.organization);
        goPage('OrgDetail');
      },
    },
    { text: '系统设置', forSalespeople: true, onSelect: () => goPage('ViewSettings') },
    {
      text: '退出登录',
      onSelect() {
        clickTrace(clicks.logout);
        signOut();
      },
    },
  ];
  // Drops an entry only when it is for salespeople and the user is a manager, so a manager gets
  // three of the four. Entries without the flag stay for both.
  return entries.filter(entry => !(entry.forSalespeople && sessionInfo.app.isManager));
}

/** Three dots that offer what else belongs to the user. */
export const MoreMenu = Menu(({ menu, color }: { color: string } & WithMenu) => {
  const moves = usePageMoves();
  return (
    <View
      onStartShouldSetResponderCapture={() => {
        // Counts the touch in the capture phase, before the icon inside handles it. Returning
        // false leaves the touch to that icon; true would claim it here and the menu wouldn't
        // open.
        moves.clickTrace(clicks.topRightOption);
        return false;
      }}
    >
      {menu.getMenuDecorator({ options: optionsOf(moves) })(
        <View accessibilityLabel="更多" style={{ padding: 10 }}>
          <Icon name="crmIcon|more" size={24} color={color} />
        </View>,
      )}
    </View>
  );
});
