import { type Id, sameId } from '@/services';

const ALL_GROUPS = -1;

/** A row of the overlay. */
export interface SearchEntry {
  id?: Id;
  name: string;
  /** A region or a house type, in contrast to a building or a solution. */
  isRegion?: boolean;
  companyName?: string;
}

/** How a page's groups are named and searched. */
interface Grouping<Group> {
  allName: string;
  entryOf(group: Group): SearchEntry;
  membersOf(group: Group): SearchEntry[];
}

export interface SearchState<Group> {
  showLoading: boolean;
  sourceDataList: Group[];
  /** The groups under the search bar. */
  dataList: Group[];
  regionList: SearchEntry[];
  /** The rows of the overlay. */
  showList: SearchEntry[];
  isShowList: boolean;
  selectCompanyId?: Id;
  selectCompanyName: string;
  /** Search mode: the overlay lists matches. */
  isChangeState: boolean;
  queryText: string;
}

/** Whether the name holds the query's characters in their order, in either case. */
export function matchesQuery(name: string, query: string): boolean {
  const wanted = [...query.toLowerCase()];
  let found = 0;
  for (const character of name.toLowerCase()) if (character === wanted[found]) found += 1;
  return found === wanted.length;
}

/** The steps of the search bar. Each returns what changes in the state. */
export function projectSearch<Group>({ allName, entryOf, membersOf }: Grouping<Group>) {
  type State = SearchState<Group>;
  type Change = Partial<State>;

  const publicScreening = ({ sourceDataList }: State, id?: Id) =>
    sourceDataList.filter((group) => id === ALL_GROUPS || sameId(entryOf(group).id, id));
  const publicShowList = (groups: Group[], query: string) =>
    groups.flatMap(membersOf).filter(({ name }) => matchesQuery(name, query));

  const search = (state: State, queryText: string): Change => ({
    showList: publicShowList(publicScreening(state, state.selectCompanyId), queryText),
    isChangeState: true,
    isShowList: true,
    queryText,
  });

  const initial: State = {
    showLoading: true,
    sourceDataList: [],
    dataList: [],
    regionList: [],
    showList: [],
    isShowList: false,
    selectCompanyId: ALL_GROUPS,
    selectCompanyName: allName,
    isChangeState: false,
    queryText: '',
  };

  return {
    initial,
    search,

    loaded(groups?: Group[] | null): Change {
      const dataList = groups ?? [];
      const entries = [{ id: ALL_GROUPS, name: allName }, ...dataList.map(entryOf)];
      const regionList = entries.map((entry) => ({ ...entry, isRegion: true }));
      return { dataList, sourceDataList: dataList, regionList, showLoading: false };
    },

    toggleGroups: ({ regionList, isChangeState, isShowList }: State): Change => ({
      showList: regionList,
      isShowList: isChangeState || !isShowList,
    }),

    focus: (state: State): Change =>
      state.queryText ? search(state, state.queryText) : { isChangeState: true },

    chooseGroup(state: State, { id, name }: SearchEntry): Change {
      const groups = publicScreening(state, id);
      const chosen = { selectCompanyId: id, selectCompanyName: name };
      return state.isChangeState
        ? { ...chosen, showList: publicShowList(groups, state.queryText) }
        : { ...chosen, isShowList: false, dataList: groups };
    },

    close: (): Change => ({ isShowList: false, isChangeState: false }),
  };
}

export type ProjectSearch<Group> = ReturnType<typeof projectSearch<Group>>;
