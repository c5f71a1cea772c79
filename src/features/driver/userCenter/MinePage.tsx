import { Platform } from 'react-native';
import { mayUseCamera } from '#/features/driver/home/shared/permissions';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { DriverPage } from '#/shell/driver/DriverPage';
import { apiConstant } from '#/shell/driver/environment';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { loginInfo, type UserInfo } from '#/shell/driver/session';
import {
  type FunctionModule,
  ModuleGrid,
  type ModuleGroup,
  withCounts,
} from '#/shell/driver/widgets/ModuleGrid';
import click, { ViewMainMine } from '#/telemetry/driver/spms';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, FastImage, FittingText, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import config from '#config';
import { mayUseData } from './askAuthorisation';
import { MineHeader } from './MineHeader';
import { operations } from './operations';

const {
  getChildrenModuleByUserCenter,
  getInfoOfDriver,
  getDriverStarInfo,
  getDriverPointInfo,
  getComplainListCount,
} = callsOf(operations);

const HIDDEN = '---';
/** Who holds this role sees neither stars nor figures. */
const WITHOUT_FIGURES = '10130012';

function seesFigures(user?: UserInfo) {
  try {
    const roles = JSON.parse(user?.roleId ?? '');
    return !(Array.isArray(roles) && roles.some(role => String(role) === WITHOUT_FIGURES));
  } catch {
    return true;
  }
}

const trackTile: FunctionModule = {
  moduleCode: 'DRGJ',
  moduleUrl: 'native://GRZX/KZLocationTrackVC',
  moduleName: '当日轨迹',
  iconUrl: config.TRACK_ICON,
};

/** Only the host app for iPhones has a page for the day's track. */
const withTrack = (groups: ModuleGroup[]) =>
  Platform.OS === 'ios'
    ? groups.map((group, place) =>
        place === 0 ? { ...group, childModule: [...(group.childModule ?? []), trackTile] } : group,
      )
    : groups;

/** The driver's own tab: who he is, what he earned, and his personal pages. */
export default class MinePage extends PageBase {
  private readonly user = new Answer(() => loginInfo());
  private readonly groups = new Answer(async () =>
    withTrack((await getChildrenModuleByUserCenter({ mainModuleCode: 'user' })) ?? []),
  );
  private readonly info = new Answer(async () => (await getInfoOfDriver()) ?? {});
  private readonly star = new Answer(async () => (await getDriverStarInfo()) ?? {});
  private readonly points = new Answer(async () => (await getDriverPointInfo()) ?? {});
  private readonly complaints = new Answer(() => getComplainListCount());

  override componentDidMount() {
    const { user, groups, info, star, points, complaints } = this;
    const answers = [user, groups, info, star, points, complaints];
    this.keepFresh(...answers);
    for (const answer of answers) answer.refresh();
  }

  private readonly openPage = (address?: string) =>
    this.serverJumpTo({ actionType: 'page', actionContent: address, useNativeRouter: true });

  private readonly openTile = ({ moduleCode, moduleUrl }: FunctionModule) => {
    click(ViewMainMine.clickUseCenterModule, { action_content: moduleUrl });
    const { userId, userNo } = this.user.value ?? {};
    if (moduleCode === 'ZXKF') this.serverJumpTo({ actionType: 'tel', actionContent: config.SERVICE_PHONE });
    else if (moduleCode === 'WYFS') this.openPage('kzapp://driver/ViewSpeak');
    else
      this.openPage(
        moduleCode === 'SJQB' && moduleUrl ? `${moduleUrl}?userId=${userId}&userNo=${userNo}` : moduleUrl,
      );
  };

  private readonly pressTile = async (tile: FunctionModule) => {
    const { moduleCode } = tile;
    if (moduleCode === 'SJQB' && !(await mayUseData('wallet'))) return;
    if (moduleCode === 'RCXX' && Platform.OS !== 'ios' && !(await mayUseCamera())) return;
    this.openTile(tile);
  };

  private readonly openIncome = async () => {
    if (!(await mayUseData('income'))) return;
    click(ViewMainMine.clickUseCenterUrl, { operate_detail: 'WDSR' });
    this.openPage('kzapp://driver/ViewMyWallet');
  };

  private readonly openPoints = () => {
    click(ViewMainMine.clickUseCenterUrl, { operate_detail: 'SJJF' });
    this.openPage(`${apiConstant.DRIVER_H5}driver_level/pointdetail`);
  };

  private renderFigure(label: string, value: string | number = '-', icon: string, open: () => void) {
    return (
      <TouchableOpacity style={styles.figure} disabled={value === HIDDEN} onPress={open}>
        <View style={styles.figureTexts}>
          <View style={styles.label}>
            <Text style={styles.labelText}>{label}</Text>
            <CommonIcon name="ic_arrow_right" size={12} color="$text_color_sub" />
          </View>
          <FittingText style={styles.value}>{value}</FittingText>
        </View>
        <FastImage style={styles.icon} source={{ uri: imgUrl(icon) }} />
      </TouchableOpacity>
    );
  }

  override render() {
    const { value: user } = this.user;
    const { value: info } = this.info;
    const { value: points } = this.points;
    const figures = seesFigures(user);
    const counts = [{ moduleCode: 'TSCL', moduleCornerNum: this.complaints.value || undefined }];
    const income = info?.incomeShow ? info.income : HIDDEN;
    const monthPoint = isEmpty(points?.monthPoint) ? HIDDEN : points?.monthPoint;
    return (
      <DriverPage
        showLeft={false}
        title="我的"
        right={<FastImage style={styles.settings} source={{ uri: imgUrl('common/my_set') }} />}
        onPressRight={() => this.openPage('native://GRZX/SetUp')}
      >
        <PageScroll showsVerticalScrollIndicator={false}>
          <MineHeader
            name={user?.userName}
            info={info ?? {}}
            star={this.star.value}
            hasStars={figures}
            onPressStar={() => this.openPage(`${apiConstant.DRIVER_H5}driver_level/stardetail`)}
          />
          <View style={styles.body}>
            {figures && (
              <View style={styles.figures}>
                {this.renderFigure('我的收入', info && income, 'common/icon_wallet', this.openIncome)}
                {this.renderFigure('我的积分', points && monthPoint, 'common/icon_point', this.openPoints)}
              </View>
            )}
            <AnswerView answer={this.groups}>
              {groups =>
                withCounts(groups, counts).map(({ moduleName, childModule }) => (
                  <ModuleGrid
                    key={moduleName}
                    name={moduleName}
                    data={childModule}
                    styles={{ panel: styles.panel }}
                    onPress={this.pressTile}
                  />
                ))
              }
            </AnswerView>
            <Text style={styles.company}>{config.COMPANY_NAME}</Text>
          </View>
        </PageScroll>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  settings: { width: 22, height: 22 },
  body: { margin: 12, gap: 12 },
  figures: { flexDirection: 'row', gap: 10 },
  figure: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderRadius: 5,
    backgroundColor: '$container_bg_color',
  },
  figureTexts: { flex: 1, gap: 6 },
  label: { flexDirection: 'row', alignItems: 'center' },
  labelText: { fontSize: 14, color: '$text_color_secondary' },
  value: { minHeight: 24, fontSize: '$font_size_lg', fontWeight: 'bold', color: '$text_color' },
  icon: { width: 48, height: 48, borderRadius: 24 },
  panel: { borderRadius: 5 },
  company: { fontSize: 12, color: '$text_color_secondary', textAlign: 'center' },
});
