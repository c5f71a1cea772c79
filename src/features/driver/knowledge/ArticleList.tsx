import type { ReactElement } from 'react';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { callsOf } from '#/shell/driver/feature';
import { jumpTo } from '#/shell/driver/jumpTo';
import { KnowledgeItem } from '#/ui/common/cards/KnowledgeItem';
import { TouchableOpacity } from '#/ui/common/primitives';
import { type Article, type ArticleSearch, operations } from './operations';

const { getHelpList } = callsOf(operations);

/** Articles that fit a request: a category, or what was searched for. */
export const articleList = () =>
  new PagedList<Article, ArticleSearch>({
    pageSize: 15,
    load: async ({ pageNum, pageSize }, choice) => {
      const answer = await getHelpList({ ...choice, currPage: pageNum, pageSize });
      if (!answer?.list) throw new Error('The help centre answered no list');
      return answer.list;
    },
  });

interface Props {
  list: PagedList<Article, ArticleSearch>;
  header?: ReactElement;
  onRefresh?: () => void;
}

/** The articles of the help centre, which open as web pages. */
export function ArticleList({ list, header, onRefresh = list.refresh }: Props) {
  return (
    <DriverList
      list={list}
      styles={{ itemSeparator: { height: 1 } }}
      ListHeaderComponent={header}
      onRefresh={onRefresh}
      renderItem={({ item: { title, cT, desc, h5Url } }) => (
        <TouchableOpacity
          onPress={() => jumpTo({ actionType: 'page', actionContent: h5Url, useNativeRouter: true })}
        >
          <KnowledgeItem data={{ title, time: cT, content: desc }} />
        </TouchableOpacity>
      )}
    />
  );
}
