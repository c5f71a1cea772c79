/*
 * Records a visit to a place in one form, with the salesperson's position above it. The form lives
 * in the visit that poiVisits gives for this place, while the page's state holds the position,
 * which is looked for on opening, every ten seconds and on request. Submitting waits for a search
 * that the opening or the salesperson began, then sends name, place and form together. A stored
 * visit empties the form and closes the page.
 */
import { StyleSheet, View } from 'react-native';
import { mayVisitOr } from '#/features/sales/merchants/merchantDetail/shared/visitGate';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { VisitPhotoPicker } from '#/shell/sales/photos/VisitPhotoPicker';
import { SalesPage } from '#/shell/sales/SalesPage';
import { endAboveEdge } from '#/ui/common/layout/measures';
import { ScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { ContentCard } from '../shared/form/ContentCard';
import { InterviewedRows } from '../shared/form/PeopleRows';
import { PositionRow } from '../shared/form/PositionRow';
import { hasPosition, locateVisit, POI_RANGE, placeFields, searchEnds } from '../shared/form/position';
import { ReasonsCard } from '../shared/form/ReasonsCard';
import { isComplete, type VisitLocation } from '../shared/VisitForm';
import { poiVisits } from '../shared/VisitStore';

const LOCATE_EVERY_MS = 10_000;

interface Params {
  companyId: Id;
}

interface State {
  /**
   * Empty until the first search has ended. Submitting reads it from here, as it isn't part of the
   * form.
   */
  location: VisitLocation;
  isLocating?: boolean;
}

/** A visit to a place that is no merchant yet, recorded in one form. */
export default class PoiVisitPage extends PageBase<Params, State> {
  override state: State = { location: {} };

  private readonly poiId = this.getParam('companyId');
  private readonly visit = poiVisits.of(this, this.poiId);
  /** Where the salesperson is looked for. */
  private search: Promise<unknown> = Promise.resolve();

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.untilUnmount(this.visit.open(() => this.finishPage()));
      mayVisitOr(this.finishPage);
      this.keepFresh(this.visit.clue);
      this.search = this.locate();
      // These searches are not put into search, so submitting doesn't wait for them. The timer has
      // to end with the page, or it would go on setting the state of a page that is gone.
      const timer = setInterval(() => this.locate(true), LOCATE_EVERY_MS);
      this.untilUnmount(() => clearInterval(timer));
    });
  }

  /** After a failure the place is asked for again. The visit doesn't depend on it. */
  private async knownPlace() {
    // Gives an empty object when the place stays unknown, so that callers can take fields from it
    // without a check.
    const { clue } = this.visit;
    if (!clue.isKnown) await clue.refresh();
    return clue.value ?? {};
  }

  /** What the page does by itself must not interrupt whoever types: then it `isQuiet`. */
  private async locate(isQuiet = false) {
    // A quiet search takes what is known of the place at this moment and doesn't load it again; a
    // loud one goes through knownPlace, which does.
    const known = isQuiet ? this.visit.clue.value : await this.knownPlace();
    const { latitude: lat, longitude: lon } = known ?? {};
    // Both coordinates are needed. With one of them empty, locateVisit is told of no place.
    const place = isEmpty(lat) || isEmpty(lon) ? undefined : { lat, lon };
    const location = await locateVisit(place, { isQuiet });
    this.setState({ location });
    return location;
  }

  /**
   * Kept in search, so that a submit pressed meanwhile waits for the new position.
   */
  private readonly refresh = submitOnce(() => {
    this.search = this.locateAgain();
    return this.search;
  });

  private async locateAgain() {
    this.setState({ isLocating: true });
    // The permission comes first: without it nothing is located, and no success is announced.
    const isFound = (await mayVisitOr(this.finishPage)) && hasPosition(await this.locate());
    this.setState({ isLocating: false });
    if (isFound) nativeBridge.showToast('定位完成');
  }

  private readonly leave = () => {
    this.visit.leave();
    this.goBack();
  };

  /**
   * The order matters. The name may have to be loaded first, then the search must end, and only
   * after that is the position read from the state; read earlier, it could be the old one. When
   * handleSubmit gives nothing back, the form and the page stay as they are for another try.
   */
  private readonly submit = submitOnce(async () => {
    const { name: comp_name = '' } = await this.knownPlace();
    await searchEnds(this.search);
    const saved = await this.visit.handleSubmit({ comp_name, ...placeFields(this.state.location) });
    if (!saved) return;
    this.visit.formDataInit();
    this.finishPage();
    nativeBridge.showToast('提交成功', 'success');
  });

  override render() {
    const { visit } = this;
    const { formData: form } = visit;
    const { location, isLocating } = this.state;
    return (
      <SalesPage
        title={visit.clue.value?.name || 'POI拜访'}
        hasInput={visit.wouldBeLost}
        leaveTitle="确定要离开拜访？"
        onBack={this.leave}
        right={
          <Button type="primary" size="small" width={56} disabled={!isComplete(form)} onPress={this.submit}>
            提交
          </Button>
        }
      >
        <ScrollView contentContainerStyle={[styles.form, endAboveEdge]}>
          <PositionRow
            location={location}
            range={POI_RANGE}
            isLocating={isLocating}
            onRefresh={this.refresh}
          />
          <View style={styles.photos}>
            <VisitPhotoPicker value={form.comp_images} onChange={visit.setImages} />
          </View>
          <ReasonsCard
            load={visit.getReasons}
            value={form.visit_reason}
            onChange={reasons => visit.formChange('visit_reason', reasons)}
          />
          <ContentCard
            value={form.visit_content}
            onChange={content => visit.formChange('visit_content', content)}
          />
          <View>
            <InterviewedRows
              form={form}
              onChoose={() => this.goPage('ViewInterviewPoiList', { poi_id: this.poiId })}
            />
          </View>
        </ScrollView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  form: { gap: 8, paddingBottom: 16 },
  photos: { padding: 16, backgroundColor: colors.white },
});
