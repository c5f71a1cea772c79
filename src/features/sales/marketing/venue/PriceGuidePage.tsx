import { ScrollView, View } from 'react-native';
import { RESIZE_METHOD } from '#/platform/images';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';

/** Shows how a merchant buys at a price that is kept for him. */
export default class PriceGuidePage extends PageBase {
  override render() {
    return (
      <View style={{ flex: 1 }}>
        <PageHeader dark title="保价购操作引导" style={{ backgroundColor: colors.orange }} />
        <ScrollView>
          <StaticIcon
            icon="icon/BJG_operator_guidance"
            resizeMode="stretch"
            resizeMethod={RESIZE_METHOD}
            style={{ width: deviceWidth, height: (5378 * deviceWidth) / 375 }}
          />
        </ScrollView>
      </View>
    );
  }
}
