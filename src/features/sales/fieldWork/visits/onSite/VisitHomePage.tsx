/*
 * Records a visit to a merchant in one form, from the first search for the position to what
 * follows a stored visit. The merchant, his tasks and the visit are all found by companyId, and
 * the form lives in the visit, not in the page's state. PlaceSearch writes the position into that
 * form and calls back here when the distance calls for a question. Submitting waits for the
 * search, looks for open tasks, stores the visit and then does the rest; from there on isStored
 * keeps the form from being asked about or sent again.
 */
import { reaction } from 'mobx';
import { StyleSheet, Text, View } from 'react-native';
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import { mayVisitOr } from '#/features/sales/merchants/merchantDetail/shared/visitGate';
import type { Answers, Id } from '#/platform/navigation';
import { shared } from '#/platform/shared';
import { leaveInput } from '#/shell/common/leaveInput';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { storeDetailRoute } from '#/shell/sales/openPage';
import { PageBase } from '#/shell/sales/PageBase';
import { ImageUploader } from '#/shell/sales/photos/ImageUploader';
import { SalesPage } from '#/shell/sales/SalesPage';
import { ScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { IconButton } from '#/ui/sales/IconButton';
import { merchantTasks } from '../../tasks/shared/MerchantTasks';
import { ContentCard } from '../shared/form/ContentCard';
import { AccompanyRows, InterviewedRows } from '../shared/form/PeopleRows';
import { PositionRow } from '../shared/form/PositionRow';
import { alertRange, hasPosition, placeFields } from '../shared/form/position';
import { ReasonsCard } from '../shared/form/ReasonsCard';
import { openMerchant } from '../shared/openMerchant';
import { TaskChoiceMask } from '../shared/tasks/TaskChoiceMask';
import { isComplete, type VisitLocation } from '../shared/VisitForm';
import { merchantVisits } from '../shared/VisitStore';
import { afterVisit } from './afterVisit';
import { isVisitShown } from './isVisitShown';
import { PlaceSearch } from './PlaceSearch';
import { TaskRow } from './TaskRow';
import { clicks, rangeClicks, reasonClicks } from './visitClicks';

/**
 * Whoever waits for this page gets true, handed back once the visit is stored.
 */
interface Params extends Answers<true> {
  companyId: Id;
  /**
   * Enough by itself to hide the tasks, also when the merchant isn't marked as public.
   */
  isInternation?: boolean;
  /** The visit is stored, and only what follows it was left when the phone ended the app. */
  isStored?: boolean;
  /** A reminder has opened the page over whatever was shown. */
  fromAPNS?: number;
}

/**
 * Just what the page shows for the moment. What the salesperson enters goes to the visit.
 */
interface State {
  isChoosingTasks: boolean;
  isLocating?: boolean;
}

/** A visit to a merchant, recorded in one form. */
export default class VisitHomePage extends PageBase<Params, State> {
  override state: State = { isChoosingTasks: false };

  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly tasks = merchantTasks.of(this, this.companyId);
  private readonly visit = merchantVisits.of(this, this.companyId);
  /**
   * Both functions look at the page when they are called, so a question that comes up late is
   * judged by whether the page has the focus then.
   */
  private readonly place = new PlaceSearch(
    this.merchant,
    this.visit,
    () => this.props.navigation.isFocused(),
    location => this.askAboutRange(location),
  );

  /**
   * The three early exits come before the visit is opened, so a page that closes at once leaves no
   * trace in it. A stored visit goes first: its form must not be shown again, whatever the
   * merchant says.
   */
  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      if (this.getParam('isStored')) {
        nativeBridge.showToast('拜访已提交', 'success');
        this.finishPage();
        return;
      }
      if (this.getParam('fromAPNS') && isVisitShown(this.merchant, this.props.navigation.state.key)) {
        this.finishPage();
        return;
      }
      // The merchant may already be known from elsewhere. If he isn't, begin puts the same
      // question once he has been fetched.
      if (this.merchant.isVisitedInSteps) {
        this.leaveToSteps();
        return;
      }
      this.untilUnmount(this.visit.open(() => this.finishPage()));
      this.visit.formInit();
      // Some are done on pages that open from here.
      this.keepFresh(this.tasks.tasks, this.merchant.detail);
      this.tasks.fetchTaskList();
      // Goes through follow, so that a submit can wait for it and the reaction below sees that a
      // search is running.
      this.place.follow(this.begin());
      // A position found while another page was in front is kept by PlaceSearch; this asks about
      // it on the return.
      this.whenShown(this.place.askAboutRange);
      this.whenBackPressed(this.leave);
      // Without a network the merchant comes later, and only then it is known how far away he is.
      const isLoaded = () => openMerchant(this.merchant).isLoaded;
      // Nothing is started while a search runs, because begin and locateAgain both wait for the
      // merchant before they locate.
      this.untilUnmount(reaction(isLoaded, () => !this.place.isRunning && this.place.follow(this.begin())));
    });
  }

  private async begin() {
    // The three run side by side, but the position is taken after all of them, as the distance
    // needs the merchant. If one fails, nothing is located and follow reports the fault.
    const [isAllowed] = await Promise.all([
      mayVisitOr(this.finishPage),
      this.merchant.fetchInfoOnce().then(this.leaveToSteps),
      this.visit.checkApply(),
    ]);
    if (isAllowed) await this.place.locate();
  }

  /**
   * Whoever opened the page, the merchant decides how he is visited: the button for a visit in two steps is on his own page.
   * Tells whether he is visited so. A community may have no record that says it.
   */
  private readonly leaveToSteps = async () => {
    // The answer counts for submit, which stops when the page has been left for the merchant's
    // own.
    const { merchant, companyId } = this;
    if (!merchant.isVisitedInSteps) return false;
    this.finishPage(await storeDetailRoute('ViewNewStoreDetail'), { companyId });
    return true;
  };

  /** The merchant is nobody's: there are no tasks with him. */
  private get isPublic() {
    return Boolean(this.getParam('isInternation')) || this.merchant.isPublic;
  }

  private askAboutRange(location: VisitLocation) {
    // The merchant may have come late: what follows a stored visit must not be covered.
    if (this.getParam('isStored')) return;
    // The distance goes into the trace just for the button that searches again; the others are
    // traced without it.
    alertRange(location, this.visit, {
      refresh: this.refresh,
      correct: () => this.goPage('ViewCTEditAddress', { companyId: this.companyId }),
      onPress: button =>
        shared.tracer?.click(
          rangeClicks[button],
          button === 'refresh' ? { distance: location.distance } : undefined,
        ),
    });
  }

  /**
   * Followed like the first search, so submitting waits for this one too.
   */
  private readonly refresh = submitOnce(() => {
    this.report(clicks.address);
    return this.place.follow(this.locateAgain());
  });

  private async locateAgain() {
    this.setState({ isLocating: true });
    // Fetches the merchant as well, since he may still be missing after a start without a network.
    // Locating comes after both, and not at all without permission.
    const [isAllowed] = await Promise.all([mayVisitOr(this.finishPage), this.merchant.fetchInfoOnce()]);
    const isFound = isAllowed && hasPosition(await this.place.locate());
    this.setState({ isLocating: false });
    if (isFound) nativeBridge.showToast('定位完成');
  }

  private report(id: number, withRisk = true) {
    this.clickTrace(id, { comp_id: this.companyId }, withRisk);
  }

  /**
   * Asks nothing and doesn't call visit.leave, unlike the close button: the visit is marked as
   * going on instead.
   */
  private readonly fold = () => {
    this.report(clicks.retract);
    this.visit.changeVisitingStatus(true);
    this.goBack();
  };

  private readonly leave = () => {
    this.clickTrace(clicks.goBack, {}, true);
    const { visit } = this;
    const leave = () => {
      visit.leave();
      this.goBack();
    };
    // No question when there is nothing to lose, or when the visit is already stored and the form
    // merely hasn't been emptied yet.
    const isLost = visit.wouldBeLost && !this.getParam('isStored');
    leaveInput(isLost, leave, '确定要离开拜访？', this.props.navigation);
  };

  /**
   * 0 stands for the people interviewed and 1 for those who came along; the list page gets the
   * same number.
   */
  private readonly choosePerson = (type: 0 | 1) => {
    this.report(type === 0 ? clicks.respondents : clicks.visitors);
    this.goPage('ViewInterviewedHomeList', { type, companyId: this.companyId });
  };

  private readonly showTasks = (isChoosingTasks: boolean) => this.setState({ isChoosingTasks });

  /** They show together with the tasks above them, which would move them under the finger. */
  private readonly loadReasons = async () => {
    // Both waits begin together, so the reasons take as long as the slower of the two.
    const [reasons] = await Promise.all([this.visit.getReasons(), this.tasks.tasks.ended]);
    return reasons;
  };

  /**
   * A public merchant is settled without a request. Otherwise one unchecked task is enough: of two
   * to do with one checked, the answer is still true.
   */
  private async hasOpenTasks() {
    if (this.isPublic) return false;
    await this.tasks.fetchTaskListOnce();
    return this.tasks.tasksToDo.some(task => !task.checked);
  }

  private readonly submit = submitOnce(async () => {
    // A search that ends with a new position too far away has just put its question, so submitting
    // stops. If the position hasn't changed during the wait, the distance doesn't stop him: he can
    // press again after the question. The merchant is asked last, as he may have come with that
    // search.
    if (!(await this.place.hasEndedWell()) || (await this.leaveToSteps())) return;
    const hasOpenTasks = await this.hasOpenTasks();
    // Whoever has left meanwhile has given the form up, or folded it away.
    if (!this.props.navigation.isOpen()) return;
    if (hasOpenTasks) {
      nativeBridge.alert({ msg: '该商户存在任务未完成！' });
      return;
    }
    // The position is read here, after all the waiting, so the newest one is sent.
    const saved = await this.visit.handleSubmit({
      comp_name: this.merchant.name,
      ...placeFields(this.visit.formData.location),
    });
    // Without a stored visit nothing is marked or emptied, and he can submit the same form again.
    if (!saved) return;
    // The visit is stored: whatever fails from here on, nobody may send its form again.
    this.addParams({ isStored: true });
    // Here report is clickVirtual, not the method of that name in this class. The tasks are left
    // out for a public merchant, as everywhere on the page.
    const { merchant, tasks, isPublic, clickVirtual: report } = this;
    const page = this.props.navigation;
    const followed = { merchant, tasks: isPublic ? undefined : tasks, report, page };
    // A failure is caught and reported, so that the form is still emptied and the page still
    // closes.
    const wantsTipOff = await afterVisit(saved, followed).catch(reportFault);
    if (wantsTipOff) this.clickTrace(clicks.revelation);
    this.visit.formDataInit();
    // The merchant's page has a question of its own, which must not come up over this one.
    if (wantsTipOff) await this.askPage('ViewRevelation', { entryPage: '销售端-拜访' });
    this.handBack(true);
  });

  override render() {
    const { visit } = this;
    const { formData: form } = visit;
    return (
      <SalesPage
        safe
        title={this.merchant.name || '上门拜访'}
        left={<IconButton label="关闭" icon="icon/close_black" size={18} onPress={this.leave} />}
        right="收起"
        onPressRight={this.fold}
      >
        <ScrollView contentContainerStyle={styles.form}>
          <PositionRow location={form.location} isLocating={this.state.isLocating} onRefresh={this.refresh} />
          <View style={styles.photos}>
            <Text style={styles.title}>门脸照片</Text>
            <ImageUploader
              value={form.comp_images}
              maxCount={3}
              showPhotoLibrary={false}
              desc="请上传商户清晰完整的门脸照片"
              onChange={images => {
                visit.setImages(images);
                this.report(clicks.takePhoto);
              }}
            />
          </View>
          {!this.isPublic && (
            <TaskRow
              tasks={this.tasks.visibleTaskList}
              onPress={open => {
                // The second argument is withRisk: with 2 open tasks the click is reported with
                // it, with none without.
                this.report(clicks.viewTask, open > 0);
                this.showTasks(true);
              }}
            />
          )}
          <ReasonsCard
            load={this.loadReasons}
            value={form.visit_reason}
            onChange={(reasons, label) => {
              visit.formChange('visit_reason', reasons);
              // Not each label has a click of its own; one that is missing from the table changes
              // the form without a report.
              const click = reasonClicks[label];
              if (click) this.report(click);
            }}
          />
          <ContentCard
            value={form.visit_content}
            onChange={content => visit.formChange('visit_content', content)}
          />
          <View>
            <InterviewedRows form={form} onChoose={() => this.choosePerson(0)} />
            <AccompanyRows
              form={form}
              onSwitch={isAccompanied => {
                visit.switchAccompanied(isAccompanied);
                this.report(clicks.accompanyingSwitch);
              }}
              onChoose={() => this.choosePerson(1)}
            />
          </View>
        </ScrollView>
        <Button type="primary" disabled={!isComplete(form)} style={styles.submit} onPress={this.submit}>
          提交
        </Button>
        {this.state.isChoosingTasks && (
          <TaskChoiceMask
            tasks={this.tasks}
            onClose={() => this.showTasks(false)}
            onConfirm={() => this.showTasks(false)}
          />
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  form: { gap: 8, paddingBottom: 16 },
  photos: { gap: 12, padding: 16, backgroundColor: colors.white },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  submit: { margin: 16 },
});
