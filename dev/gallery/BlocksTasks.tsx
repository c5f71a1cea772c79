/*
 * Shows lists and parts from the tasks, bonus campaign, public sea and clue pages. The pages use
 * the app's own factories and loaders instead of answers written here, so what they show depends
 * on what those calls return. A list page keeps its source in state and opens or refreshes it in
 * an effect; ClueOptions and the upper part of BonusMerchants let AnswerView do the loading.
 * StatusDayCell, NewRest and Rest are drawn directly with fixed props.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import { MerchantListView } from '#/features/sales/blocks/MerchantListView';
import { FILTER_TYPES } from '#/features/sales/blocks/merchantFilter/MerchantFilterBar';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { SalerCard } from '#/features/sales/blocks/salespeople/SalerCard';
import {
  bonusMerchants,
  currentStep,
  earnedBonuses,
  editionOf,
  stepText,
} from '#/features/sales/fieldWork/tasks/activities/bonus/bonusMerchants';
import { StatusDayCell } from '#/features/sales/fieldWork/tasks/activities/bonus/dayCells';
import { NewRest, Rest } from '#/features/sales/fieldWork/tasks/activities/bonus/NewRest';
import { VisitTaskItem } from '#/features/sales/fieldWork/tasks/shared/VisitTaskItem';
import { allTasks, choiceOf, taskFilters, taskHistory } from '#/features/sales/fieldWork/tasks/taskHistory';
import { loadClueOptions } from '#/features/sales/merchants/clues/shared/clue';
import { clueList, clueMenu } from '#/features/sales/merchants/merchantList/merchantLists';
import { assignees, publicSea } from '#/features/sales/merchants/merchantPools/publicSea';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Text, View } from '#/ui/common/primitives';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import { OptionChips } from '#/ui/sales/filterPanel/OptionChips';
import { PageSample } from './PageSample';
import { Sample } from './Sample';

const HEADER_HEIGHT = 44;
/**
 * task_filter is not taken, since neither merchant list below offers it.
 */
const { base_filter, common_use_filter, sort } = FILTER_TYPES;

/**
 * The filter chips replace the list while they are open. The list object lives in this component's
 * state and not in SalesList, so its choice and rows outlast that swap.
 */
function TaskHistory() {
  const [list] = useState(() => taskHistory(800104));
  const [chosen, setChosen] = useState(allTasks);
  const [isOpen, setOpen] = useState(false);
  // Runs once for the list, whose identity never changes; later choices load through show.
  useEffect(() => void list.refresh(), [list]);
  return (
    <SalesPage title="历史任务" right="筛选" onPressRight={() => setOpen(!isOpen)}>
      {isOpen ? (
        <OptionChips
          selectList={taskFilters}
          activeSelect={chosen}
          onSelect={next => {
            // The choice is made from next, because chosen still holds the old value until the
            // next render.
            setChosen(next);
            setOpen(false);
            list.show(choiceOf(next));
          }}
        />
      ) : (
        <SalesList
          list={list}
          contentContainerStyle={{ paddingHorizontal: 16 }}
          renderItem={({ item }) => <VisitTaskItem task={item} />}
        />
      )}
    </SalesPage>
  );
}

/**
 * publicSea needs no arguments and is passed uncalled as the initializer, while Clues needs a
 * wrapping function to hand over its own.
 */
function PublicSea() {
  const [source] = useState(publicSea);
  useEffect(() => void source.open(), [source]);
  return (
    <SalesPage title="公海商户">
      <MerchantListView
        source={source}
        menus={[base_filter, common_use_filter, sort]}
        top={HEADER_HEIGHT}
        renderItem={({ item }) => <StoreListCard info={item} goDetail={console.log} />}
      />
    </SalesPage>
  );
}

/**
 * Offers only the sort menu, though clueMenu is what the source is given for its menus.
 */
function Clues() {
  const [source] = useState(() => clueList(1, clueMenu));
  useEffect(() => void source.open(), [source]);
  return (
    <SalesPage title="线索">
      <MerchantListView
        source={source}
        menus={[sort]}
        top={HEADER_HEIGHT}
        renderItem={({ item }) => <StoreCardItem data={item} />}
      />
    </SalesPage>
  );
}

/**
 * Draws one card for each of the three groups in the loaded answer. An option's name becomes the
 * label and its code the value, so codes are what is stored.
 */
function ClueOptions() {
  // Chosen codes by heading. A heading that was not touched yet has no entry and counts as an
  // empty choice. A change copies the other headings first: with 营业日 at [1], choosing 2 under 店铺规模
  // gives both entries, where a plain replacement would lose the first. The heading is key and
  // title at once, so renaming it renames the entry.
  const [chosen, setChosen] = useState<Record<string, Id[]>>({});
  return (
    <SalesPage title="线索资料">
      <AnswerView load={loadClueOptions}>
        {({ days, hours, scales }) =>
          Object.entries({ 营业日: days, 营业时间: hours, 店铺规模: scales }).map(([heading, options]) => (
            <ChoiceCard
              key={heading}
              heading={heading}
              options={options.map(({ code, name }) => ({ label: name, value: code }))}
              chosen={chosen[heading] ?? []}
              onChange={codes => setChosen({ ...chosen, [heading]: codes })}
            />
          ))
        }
      </AnswerView>
    </SalesPage>
  );
}

/**
 * Uses refresh, as a plain paged list does, where the merchant sources above use open.
 */
function Assignees() {
  const [list] = useState(assignees);
  useEffect(() => void list.refresh(), [list]);
  return (
    <SalesPage title="可分配的销售">
      <SalesList
        list={list}
        renderItem={({ item }) => <SalerCard info={item} onPress={() => console.log(item.bd_name)} />}
      />
    </SalesPage>
  );
}

/**
 * Shared by the merchant list, the step text and the bonuses, so the three ask about the same
 * campaign.
 */
const campaign = { activity_rule_id: 5 };

/**
 * Two independent loads fill this page: AnswerView fetches the campaign's steps for the text on
 * top, and the list fetches the merchants. For the text, currentStep gives the index into
 * process_list; a missing list or an index without an entry falls back to an empty object, so
 * stepText is still given something to read.
 */
function BonusMerchants() {
  const [list] = useState(() => bonusMerchants(campaign));
  useEffect(() => void list.refresh(), [list]);
  return (
    <SalesPage title="活动商户">
      <AnswerView height={60} load={() => editionOf().getCompanyOpenDetail(campaign)}>
        {steps => (
          <Text style={{ padding: 16, color: '#333333' }}>
            {stepText(steps.process_list?.[currentStep(steps)] ?? {})}
          </Text>
        )}
      </AnswerView>
      <SalesList list={list} renderItem={({ item }) => <RecordRow name={item.company_name} />} />
    </SalesPage>
  );
}

/**
 * A row is made from three fields of the bonus, taken apart in the parameter: class_desc as name,
 * date as note and salary as amount.
 */
function EarnedBonuses() {
  const [list] = useState(() => earnedBonuses('FoxHunt', campaign));
  useEffect(() => void list.refresh(), [list]);
  return (
    <SalesPage title="累计收益">
      <SalesList
        list={list}
        renderItem={({ item: { class_desc, date, salary } }) => (
          <RecordRow name={class_desc} note={date} amount={salary} />
        )}
      />
    </SalesPage>
  );
}

/**
 * type and edge together form the React key, as green and signal both occur more than once; a new
 * day needs a pair not used yet. as const keeps the literal types that a plain array would widen
 * to string.
 */
const days = [
  { type: 'green', edge: 'start', info: '已完成' },
  { type: 'green', edge: 'end', info: '已完成', checked: true },
  { type: 'orange', edge: 'signal', info: '待审核', selected: true },
  { type: 'blue', edge: 'signal', info: '进行中' },
  { type: 'gray', edge: 'signal', info: '已过期' },
] as const;

/** What belongs to tasks and campaigns, and lists of whom they are about. */
export default function BlocksTasks() {
  // Day cells are numbered from 1 by adding one to the index. The end times are Unix seconds
  // worked out at render: one lies two days ahead and the other is the present moment, so the
  // second Rest has no time left when it is drawn.
  return (
    <>
      <Sample name="StatusDayCell">
        <View style={{ flexDirection: 'row' }}>
          {days.map((day, index) => (
            <StatusDayCell key={day.type + day.edge} {...day} text={String(index + 1)} style={{ flex: 1 }} />
          ))}
        </View>
      </Sample>
      <Sample name="NewRest, Rest">
        <NewRest value={18} desc="仅剩s%个名额" />
        <Rest value={18} endTime={dayjs().add(2, 'day').unix()} />
        <Rest value={18} endTime={dayjs().unix()} />
      </Sample>
      <PageSample name="taskHistory" page={TaskHistory} />
      <PageSample name="bonusMerchants" page={BonusMerchants} />
      <PageSample name="earnedBonuses" page={EarnedBonuses} />
      <PageSample name="publicSea" page={PublicSea} />
      <PageSample name="assignees" page={Assignees} />
      <PageSample name="clueList with its menu" page={Clues} />
      <PageSample name="loadClueOptions" page={ClueOptions} />
    </>
  );
}
