import { DriverPage } from '#/shell/driver/DriverPage';
import { apiConstant } from '#/shell/driver/environment';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';

const PageData = [
  { name: '一键投诉', path: 'driver_feedback/list' },
  { name: '人员评价', path: 'driver_feedback/driver_evaluate_menu' },
];

/** Where drivers complain and rate. */
export default class SpeakPage extends PageBase {
  override render() {
    return (
      <DriverPage title="我要发声">
        <View style={styles.list}>
          {PageData.map(({ name, path }) => (
            <TouchableOpacity
              key={path}
              accessibilityRole="button"
              style={styles.entry}
              onPress={() =>
                this.serverJumpTo({ actionType: 'page', actionContent: apiConstant.DRIVER_H5 + path })
              }
            >
              <Text style={styles.name}>{name}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  list: { padding: 12, gap: 12 },
  entry: {
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#B5B5B5',
  },
  name: { fontSize: '$font_size', color: '$text_color' },
});
