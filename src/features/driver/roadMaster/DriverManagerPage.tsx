/*
 * Lists a road master's drivers as cards whose buttons call a driver or change his state. Loading
 * takes two calls in order, first the service of the signed-in user and then its drivers. The
 * service is kept beside the rows, because the invitation needs its id. What can be done with a
 * driver comes from the driverStates table, not from this page.
 */
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';
import { DistributionCard } from '#/ui/common/cards/DistributionCard';
import { confirm } from '#/ui/common/popups/confirm';
import { driverStates, ENABLED, type Step } from './driverStates';
import { inviteDriver } from './inviteDriver';
import { operations } from './operations';
import type { SocialDriver, UserService } from './records';

const { queryUserServiceInfo, querySocialDriversOfRoadMaster, updateStatusDriverOfRoadMaster } =
  callsOf(operations);

interface CardProps {
  driver: SocialDriver;
  onCall: () => void;
  onStep: (step: Step) => void;
}

function DriverCard({ driver, onCall, onStep }: CardProps) {
  const { driverName, status = 0 } = driver;
  // The status is the place in the table, and a missing one counts as 0. Status 1 gives 已启用 with
  // the buttons 联系司机, 解除绑定 and 禁用Ta; a number outside the table gives a blank state and only the
  // call.
  const { name, steps } = driverStates[status] ?? { name: '', steps: [] };
  const buttons = [
    { name: '联系司机', press: onCall },
    ...steps.map(step => ({ name: step.name, press: () => onStep(step) })),
  ];
  // Any state but enabled stands out in the warning color.
  const state = { name: '状态', current: name, current_color: status === ENABLED ? '' : '$warning_color' };
  return (
    <DistributionCard
      basicInfo={{ title: driverName }}
      quotasInfo={{ columns: 1, data: [{ quota: state }] }}
      buttonInfo={{ showType: 'normal', data: buttons }}
      onButtonPress={({ press }) => press()}
    />
  );
}

/** The drivers of a road master: he lets them in, stops them and calls them. */
export default class DriverManagerPage extends PageBase {
  private readonly list = new PagedList<SocialDriver, undefined, UserService>({
    end: 'first answer',
    // Rows are told apart by the same id that a change of state sends.
    idOf: ({ spMapId }) => spMapId,
    load: async () => {
      // Asked each time: somebody else may have signed in.
      const service = (await queryUserServiceInfo()) ?? {};
      // Needs the id from the answer above, so the two calls can't run side by side.
      const drivers = await querySocialDriversOfRoadMaster({ spId: service.serviceId ?? '' });
      return { rows: drivers, rest: service };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly changeState = submitOnce(async (driver: SocialDriver, { status, question }: Step) => {
    const { driverName = '该司机', userOrgId, spMapId } = driver;
    // A step without a question goes ahead at once. Otherwise the name completes the sentence:
    // 确定禁用 without a known name asks 确定禁用该司机？.
    if (question && !(await confirm(`${question}${driverName}？`))) return;
    // If this throws, the list isn't reloaded and the card keeps its old state.
    await updateStatusDriverOfRoadMaster({ userOrgId, spMapId, status });
    // The card takes its new state and buttons from the service and isn't changed here. The reload
    // isn't awaited, so the submission ends without it.
    this.list.reload();
  });

  override render() {
    // Undefined until a service with an id has arrived, and until then the invitation button is
    // hidden, since its code would have no id to name.
    const { serviceId } = this.list.rest ?? {};
    return (
      <DriverPage
        title="司机管理"
        right={
          serviceId !== undefined && (
            <NavigationIconView
              data={[{ type: 'qrcode', name: '邀请新司机' }]}
              onPress={() => inviteDriver(serviceId)}
            />
          )
        }
      >
        <DriverList
          list={this.list}
          contentContainerStyle={{ paddingTop: 8, paddingHorizontal: 12 }}
          renderItem={({ item }) => (
            <DriverCard
              driver={item}
              onCall={() => this.serverJumpTo({ actionType: 'tel', actionContent: item.driverTel })}
              onStep={step => this.changeState(item, step)}
            />
          )}
        />
      </DriverPage>
    );
  }
}
