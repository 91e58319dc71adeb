import { PreColors, PreStyles, type ScreenProps } from 'pre_box';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { KVListView } from '@/component/list/KVListView';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { useMount } from '@/component/useMount';
import { PageState } from '../dnaCase/components/PageState';
import { useWizardPage } from '../dnaCase/steps/WizardPage';
import type { BuildingPrograms } from '../order/ProductProgramFlowService';
import type { ProjectPage } from './ProductProgramAction';
import { ProjectSearchBar } from './ProjectSearchBar';
import type { ProjectSearch, SearchEntry, SearchState } from './projectSearch';
import { SearchOverlay } from './SearchOverlay';

interface ProjectSearchPageProps<Group, Params extends object> {
  screen: ScreenProps<Params>;
  title: string;
  placeholder: string;
  steps: ProjectSearch<Group>;
  load(page: ProjectPage<Group>): void;
  renderHeader?(building?: BuildingPrograms): ReactNode;
  renderGroup(group: Group): ReactNode;
  /** A building or a solution was tapped among the matches. */
  onMatch(entry: SearchEntry): void;
}

const renderFooter = () => <View style={PreStyles.bottomPadding} />;

/** A list of groups under a bar that picks one of them or searches their members. */
export function ProjectSearchPage<Group, Params extends object>(
  props: ProjectSearchPageProps<Group, Params>,
) {
  const { screen, steps, renderHeader } = props;
  const page = useWizardPage<Partial<SearchState<Group>> & { obj?: BuildingPrograms }>(screen, {});
  const state = { ...steps.initial, ...page.state };
  const input = useRef<TextInput>(null);
  const leave = useBack(screen);
  const load = () => props.load(page);
  useMount(load);

  return (
    <View style={PreStyles.container}>
      <Title
        title={props.title}
        onLeftClick={state.isShowList ? () => page.setState({ isShowList: false }) : leave}
      />
      {state.showLoading ? (
        <PageState page={page} onRetry={load} />
      ) : (
        <>
          <ProjectSearchBar
            state={state}
            placeholder={props.placeholder}
            inputRef={input}
            onToggle={() => page.setState(steps.toggleGroups(state))}
            onFocus={() => page.setState(steps.focus(state))}
            onChangeText={(text) => page.setState(steps.search(state, text))}
          />
          <View style={styles.body}>
            <KVListView
              dataSource={state.dataList}
              isHideRefresh
              itemSeprator={false}
              initialListSize={4}
              renderHeader={renderHeader && (() => renderHeader(state.obj))}
              renderRow={props.renderGroup}
              renderFooter={renderFooter}
            />
            {state.isShowList ? (
              <SearchOverlay
                entries={state.showList}
                selectedId={state.selectCompanyId}
                onEntry={(entry) =>
                  entry.isRegion ? page.setState(steps.chooseGroup(state, entry)) : props.onMatch(entry)
                }
                onClose={() => {
                  input.current?.blur();
                  page.setState(steps.close());
                }}
              />
            ) : null}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, backgroundColor: PreColors.gray_five } });
