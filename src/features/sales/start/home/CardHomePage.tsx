/*
 * Builds a home tab from two independent answers, the cards of the day and the dashboard. Each is
 * loaded, reported to telemetry and kept on its own, so one can fail while the other is shown.
 * Their cards are joined into one list and drawn by the renderer of their template, except for
 * floating entries, which become a button over the screen. Presses on cards and on that button go
 * through the same function, which decides whether there is a page to open.
 */
import { useContext } from 'react';
import { View } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { windowWidth } from '#/platform/screen';
import type { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { parseServerLink } from '#/shell/sales/openPage';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { salesSpms } from '#/telemetry/sales/salesSpms';
import { HomeLogo, HomeScreen } from '../../blocks/home/HomeScreen';
import { type CardJump, runJump } from '../../blocks/home/runJump';
import { TargetCards, type TargetRecord } from '../../blocks/home/TargetCards';
import {
  type CardProps,
  type CardRenderers,
  namedCards,
  type PressCard,
  type TemplateCard,
  TemplateCards,
} from '../../blocks/home/TemplateCards';
import { BannerCard } from './cards/BannerCard';
import { DataCard, reportedFigures, VIRTUAL_PAGE } from './cards/DataCard';
import { DeliveryCard } from './cards/DeliveryCard';
import { countDeliveries } from './cards/deliveries';
import { cardFrame } from './cards/HomeCard';
import { RankingCard, reportedRank } from './cards/RankingCard';
import { TodayFocusCard } from './cards/TodayFocusCard';
import { ToolsCard } from './cards/ToolsCard';
import { homeCardOperations } from './shared/operations';

const { coreDashBoard, tmsAndRanking } = callsOf(homeCardOperations);
const clicks = salesClickIds.HomePageNew;

const renderers: CardRenderers = {
  IndexTodayFocusBD: TodayFocusCard,
  Banner: BannerCard,
  IndexTmsBDV2: DeliveryCard,
  IndexRankingBD: RankingCard,
  DataDisplay: DataCard,
  IndexDataDashBoardBD: DataCard,
  IndexToolsBD: ToolsCard,
  // The margin has to be added here, around the shared target cards. A target without a jump_type
  // leads nowhere, so a press on it is dropped.
  TargetInfo: ({ card, onPress }: CardProps<TargetRecord[]>) => (
    <View style={{ marginTop: cardFrame.marginTop }}>
      <TargetCards isOnLight card={card} onPress={target => target.jump_type && onPress(target)} />
    </View>
  ),
};

/** Whether it leads to a history without saying of what. */
function lacksSubject({ jump_content }: CardJump) {
  // The link of the card is taken apart to see its target. A link to VisitHistory without
  // data_type counts as lacking, while one with data_type passes, as does any other route.
  const { routeName, params } = parseServerLink(jump_content);
  return ['StoreHistory', 'VisitHistory'].includes(routeName) && !params.data_type;
}

const isFloating = ({ template }: TemplateCard) => template === 'FloatWindows';

/** The cards of the day, with how many deliveries are new. */
async function loadDay() {
  // The two steps run in order, because the count needs a value from the cards. If either fails,
  // the whole answer fails.
  const cards = namedCards(await tmsAndRanking());
  const deliveries = cards.find(({ cardId }) => cardId === 'index_tms_multi')?.data;
  // The card may be absent or have no data; the value is then undefined and the count is still
  // asked for.
  const { peisong_shanghu } = (deliveries ?? {}) as { peisong_shanghu?: { value?: unknown } };
  const today = await countDeliveries(peisong_shanghu?.value);
  // The count travels as an extra property on a copy of the delivery card, and the other cards
  // stay as they are.
  return cards.map(card => (card.template === 'IndexTmsBDV2' ? { ...card, today } : card));
}

/** A salesperson's home tab that consists of the service's cards. */
export default function CardHomePage() {
  const navigation = useContext(CurrentPage);
  const { clickTrace, clickVirtual } = usePageMoves();

  /** An answer without cards changes nothing. */
  const day: Answer<TemplateCard[]> = useAnswer(async () => {
    const cards = await loadDay();
    const ranking = cards.find(({ cardId }) => cardId === 'index_ranking');
    if (ranking) clickTrace(clicks.rankShow, reportedRank(ranking as TemplateCard<object>), true);
    // The earlier cards are read after the await, when the constant has been assigned even if
    // loading began within the hook's own call.
    return cards.length > 0 ? cards : (day.value ?? []);
  });
  const dashboard: Answer<TemplateCard[]> = useAnswer(async () => {
    const cards = namedCards(await coreDashBoard());
    // Each dashboard card is reported once per load, not once per render.
    for (const card of cards.filter(({ template }) => template === 'IndexDataDashBoardBD'))
      clickVirtual(
        VIRTUAL_PAGE,
        salesSpms.HomePageDataCard.cardShow,
        reportedFigures(card as TemplateCard<object[]>),
      );
    return cards.length > 0 ? cards : (dashboard.value ?? []);
  });

  const press: PressCard = (pressed, params) => {
    // A press does nothing outside a page, or when the link would open a history without its
    // subject.
    if (navigation && !lacksSubject(pressed)) runJump(navigation, pressed, { params, tabs: true });
  };

  // Before the dashboard has arrived this is an empty list, so the cards of the day can show
  // without it.
  const figures = dashboard.value?.filter(card => !isFloating(card)) ?? [];
  const cards = [...(day.value ?? []), ...figures];
  // If the service sends several floating entries, the last one wins. Without an image there is no
  // button.
  const entry = dashboard.value?.filter(isFloating).at(-1);
  const floating = entry?.img
    ? {
        icon: entry.img,
        place: { bottom: (147 * windowWidth) / 375 },
        onPress: () => {
          clickTrace(clicks.rightIcon);
          press(entry);
        },
      }
    : undefined;
  // Only an answer that failed and has nothing to show counts as missing; a failed refresh over
  // known cards stays quiet. A retry asks again just for the missing ones. If one half is there,
  // the notice stands below its cards; if there are none, it takes the place of the logo.
  const missing = [day, dashboard].filter(answer => answer.hasFailed && !answer.isKnown);
  const failure = missing.length > 0 && (
    <LoadFailure onRetry={() => missing.map(answer => answer.refresh())} />
  );

  return (
    <HomeScreen floating={floating} cover={cards.length > 0 ? undefined : failure || <HomeLogo />}>
      <TemplateCards cards={cards} renderers={renderers} onPress={press} />
      {failure}
    </HomeScreen>
  );
}
