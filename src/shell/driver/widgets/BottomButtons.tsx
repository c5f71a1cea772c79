import { isEmpty } from '#/platform/functions';
import { bottomHeight } from '#/platform/screen';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { ServerButtons, type ServerButtonsProps } from './ServerButtons';
import type { ServerButton } from './serverRecords';

/** The bar of server buttons that stands under a page's list, at the lower edge of the phone. */
export function BottomButtons(props: ServerButtonsProps<ServerButton>) {
  if (isEmpty(props.buttons?.data)) return null;
  return (
    <View style={styles.bar}>
      <ServerButtons {...props} />
    </View>
  );
}

const styles = CStyleSheet.create({
  bar: {
    width: '100%',
    minHeight: 52 + bottomHeight,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingTop: 6,
    paddingBottom: 6 + bottomHeight,
    backgroundColor: '$container_bg_color',
  },
});
