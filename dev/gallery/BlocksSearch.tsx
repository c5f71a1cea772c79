/*
 * Shows two search pages over the sample companies, one for merchants only and one where tabs
 * choose between merchants and clues. A KeywordSearch holds the search and asks its load function
 * for one page at a time; SearchPage draws it. Both load functions filter with found, cut out the
 * page and pass it through service with an empty list as the other answer.
 */
import { useState } from 'react';
import { SwitchTabs } from '#/features/sales/blocks/SwitchTabs';
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage } from '#/features/sales/blocks/search/SearchPage';
import { Text } from '#/ui/common/primitives';
import { sampleCompanies } from '#dev/samples/companies';
import { PageSample, type SamplePageProps } from './PageSample';

const companies = sampleCompanies();
type Company = (typeof companies)[number];

/**
 * isClue may be missing, hence Boolean: a company without it compares as false, so it is found for
 * merchants and left out for clues. Compared raw, undefined would differ from false as well, and
 * merchants would turn up among the clues. An empty keyword matches every name.
 */
const found = (keyword: string, isMerchant: boolean) =>
  companies.filter(({ name, isClue }) => name.includes(keyword) && isMerchant !== Boolean(isClue));

const renderItem = ({ item }: { item: Company }) => (
  <Text style={{ padding: 16, color: '#333333' }}>{item.name}</Text>
);

function Plain({ close, service }: SamplePageProps) {
  const [search] = useState(
    () =>
      new KeywordSearch<Company>({
        scope: undefined,
        emptyToast: '请输入关键字',
        // The scope is undefined here, so merchants are fixed by the true.
        load: ({ offset, pageSize }, { keyword }) =>
          service(found(keyword, true).slice(offset, offset + pageSize), []),
      }),
  );
  return <SearchPage autoFocus search={search} hintText="搜索商户" onLeave={close} renderItem={renderItem} />;
}

const scopes = [
  { key: 'merchants', title: '商户' },
  { key: 'clues', title: '线索' },
];

/** Searches in what the user has chosen below the bar. */
function WithChoice({ close, service }: SamplePageProps) {
  // sendsEmpty is set here, and there is no emptyToast as in Plain.
  const [search] = useState(
    () =>
      new KeywordSearch<Company, string>({
        scope: 'merchants',
        sendsEmpty: true,
        // The scope is taken from the request and not from the component's state, so the answer
        // fits the search that asked for it.
        load: ({ offset, pageSize }, { keyword, scope }) =>
          service(found(keyword, scope === 'merchants').slice(offset, offset + pageSize), []),
      }),
  );
  // A copy of the search's scope for the tabs: setting it makes this component render, which it
  // would not do for a change inside the search, as it is no observer.
  const [scope, setScope] = useState(search.scope);
  return (
    <SearchPage
      showLeft
      search={search}
      hintText="搜索商户或线索"
      showRight={false}
      onLeave={close}
      renderItem={renderItem}
    >
      <SwitchTabs
        tabs={scopes}
        activeKey={scope}
        onClick={key => {
          // Both calls are needed: the first moves the highlighted tab, the second searches in the
          // new scope.
          setScope(key);
          search.search(key);
        }}
      />
    </SearchPage>
  );
}

/** Pages that search by a keyword. */
export default function BlocksSearch() {
  return (
    <>
      <PageSample loads name="SearchPage" page={Plain} />
      <PageSample loads name="SearchPage with a choice" page={WithChoice} />
    </>
  );
}
