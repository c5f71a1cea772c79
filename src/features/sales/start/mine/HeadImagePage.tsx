/*
 * Shows a large preview of the chosen head image above a grid of recommended ones, and saves the
 * choice. The address of the chosen image is the only state: the preview, the check mark in the
 * grid and the save button all read it, and a press on a cell replaces it. The list comes through
 * AnswerView, which calls load and hands the images to the grid; saving sends the address, shows
 * the service's message and closes the page.
 */
import { ImageBackground, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty, listOf } from '#/platform/functions';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BottomBtn } from '../../blocks/BottomBtn';
import { type HeadImage, mineOperations } from './operations';

const { getHeadImgList, setUserHeadImg } = callsOf(mineOperations);

interface Params {
  selectedIcon?: string;
}

/**
 * The address of the image, which also serves as its identity in the grid. Empty means that
 * nothing is chosen, and then the save button is disabled.
 */
interface State {
  selected: string;
}

/** Lets the user choose among the head images that the service recommends. */
export default class HeadImagePage extends PageBase<Params, State> {
  /**
   * The page that opens this one may pass the present image, so that the preview has something to
   * show before the list has come.
   */
  override state: State = { selected: this.getParam('selectedIcon') || '' };

  /**
   * An arrow function in a field, so that it keeps its "this" when handed to AnswerView and stays
   * the same function from render to render.
   */
  private readonly load = async () => {
    const images = listOf(await getHeadImgList());
    // An empty list has no first image to take, so the choice stays as it was.
    if (images.length > 0) this.setState({ selected: images[0].imgUrl });
    return images;
  };

  private readonly save = submitOnce(async () => {
    // Reads the state at the moment of saving, so the latest press counts.
    const message = await setUserHeadImg({ head_img: this.state.selected });
    // Without a message the page stays open and keeps the choice, so the user can press again.
    if (isEmpty(message)) return;
    // Waited for before the page closes; if the toast rejects, the page stays.
    await nativeBridge.showToast(message, 'success');
    this.finishPage();
  });

  /**
   * The address is the key of the cell and decides which one is checked, so it has to be unique in
   * the list: two entries with the same address would both look chosen.
   */
  private renderImage({ imgUrl: image, title }: HeadImage, isSelected: boolean) {
    return (
      <TouchableOpacity
        key={image}
        accessibilityRole="radio"
        accessibilityLabel={title}
        aria-checked={isSelected}
        style={styles.cell}
        onPress={() => this.setState({ selected: image })}
      >
        <View>
          <StaticIcon icon={image} size={62} resizeMode="cover" style={styles.image} />
          {isSelected && <StaticIcon icon="icon/new/icon_checked_circle" size={18} style={styles.check} />}
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {title}
        </Text>
      </TouchableOpacity>
    );
  }

  /**
   * The head stands outside AnswerView, so the title and the preview are there while the list is
   * still loading. The save button stands inside it and appears with the images.
   */
  override render() {
    const { selected } = this.state;
    return (
      <View style={styles.page}>
        <ImageBackground source={blueGradient} resizeMode="stretch" style={styles.head}>
          <NavigationBar type="light" title="头像设置" showBottomBorder={false} wrapper={styles.bar} />
          <View style={styles.band}>
            <StaticIcon icon={selected} size={90} resizeMode="cover" style={styles.chosen} />
          </View>
        </ImageBackground>
        <AnswerView isLasting load={this.load}>
          {images => (
            <>
              <ScrollView>
                <Text style={styles.title}>推荐头像</Text>
                <View style={styles.grid}>
                  {images.map(image => this.renderImage(image, image.imgUrl === selected))}
                </View>
              </ScrollView>
              <BottomBtn text="保存" disabled={!selected} onPress={this.save} />
            </>
          )}
        </AnswerView>
      </View>
    );
  }
}

/**
 * The radii are half of the sizes given to the icons, which makes them circles: 45 for the preview
 * of 90, 31 for the images of 62. A cell width of 33.33% puts three in a row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  head: { backgroundColor: colors.blue },
  bar: { height: 100 },
  band: { height: 186, alignItems: 'center', justifyContent: 'center' },
  chosen: { borderRadius: 45, backgroundColor: '#FFFFFF33' },
  title: { padding: 16, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', height: 106, alignItems: 'center', gap: 8 },
  image: { borderRadius: 31, backgroundColor: colors.ground },
  check: { position: 'absolute', right: 0, bottom: 0 },
  name: { fontSize: 12, color: colors.darkGrey },
});
