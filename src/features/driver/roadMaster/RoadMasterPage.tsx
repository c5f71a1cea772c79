/*
 * Shows one of two fixed menus, chosen by the page's parameter, and opens the pressed entry
 * through serverJumpTo. The entries have the form of server actions, so pages of the app and web
 * pages are opened the same way.
 */
import { DriverPage } from '#/shell/driver/DriverPage';
import { apiConstant } from '#/shell/driver/environment';
import { PageBase } from '#/shell/driver/PageBase';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, ScrollView, Text, TouchableOpacity } from '#/ui/common/primitives';

const { H5_URL } = apiConstant;

/**
 * The same action type serves kzapp links and web addresses; only the content differs.
 */
const page = (name: string, actionContent: string) => ({ name, actionType: 'page', actionContent });

/**
 * The names also serve as keys of the rows, so they must differ within one menu. The links end in
 * route names of this feature and must change along with them.
 */
const management = {
  title: 'Fenmarl管家管理',
  items: [
    page('司机管理', 'kzapp://driver/ViewDriverManager'),
    page('配送监控', 'kzapp://driver/ViewDelivery'),
  ],
};
const finance = {
  title: '财务管理',
  items: [
    page('承包收入', `${H5_URL}h5#/monitor/income-situation`),
    page('费比设置', `${H5_URL}h5#/monitor/radio-set`),
  ],
};

interface Params {
  pageType?: string;
}

/** What a road master can look after: his drivers and their deliveries, or his money. */
export default class RoadMasterPage extends PageBase<Params> {
  override render() {
    // Only this exact value opens the money menu; a missing or unknown type shows the management
    // one.
    const { title, items } = this.getParam('pageType') === 'moneyManagerList' ? finance : management;
    return (
      <DriverPage title={title}>
        <ScrollView>
          {items.map(item => (
            <TouchableOpacity
              key={item.name}
              accessibilityRole="button"
              style={styles.row}
              onPress={() => this.serverJumpTo(item)}
            >
              <Text style={styles.name}>{item.name}</Text>
              <CommonIcon name="ic_arrow_right" size={16} color="$text_color_secondary" />
            </TouchableOpacity>
          ))}
        </ScrollView>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 1,
    padding: 16,
    backgroundColor: '$container_bg_color',
  },
  name: { fontSize: '$font_size_md', color: '$text_color' },
});
