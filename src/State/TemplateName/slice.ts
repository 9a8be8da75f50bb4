import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { pagedList } from '../pagedList';

type Template = { id: number };

const initialState = {
  templateNameList: [] as Template[],
  templateNameLoading: false,
  templateNameRefreshing: false,
  templateNameTotal: 0,
};
type Slice = typeof initialState;
type Store = { templateName?: Slice };

const emptyList: Template[] = [];

const list = pagedList<Slice, Template>({
  list: 'templateNameList',
  loading: 'templateNameLoading',
  refreshing: 'templateNameRefreshing',
  total: 'templateNameTotal',
});

/** A sample of a paged list with its flags. Nothing in the app starts it; `docs/adding.md` shows how new ones are made. */
const slice = createSlice({
  name: 'TemplateName',
  initialState,
  reducers: {
    getTemplateNameListRequest: (
      state,
      { payload }: PayloadAction<{ isRefresh?: boolean; offset?: number }>,
    ) => list.request(state, { isRefresh: payload.isRefresh }),
    getTemplateNameListSuccess: (
      state,
      {
        payload: { offset, data, count },
      }: PayloadAction<{ offset: number; data: Template[]; count: number }>,
    ) => list.success(state, { isFirst: !offset, data, total: count }),
    getTemplateNameListFailure: (state) => list.failure(state),
  },
});

export const { actions: TemplateNameActions, reducer: TemplateNameReducer } = slice;
export const TemplateNameSelectors = {
  selectTemplateNameList: (store: Store) => store.templateName?.templateNameList ?? emptyList,
  selectTemplateNameLoading: (store: Store) => !!store.templateName?.templateNameLoading,
  selectTemplateNameRefreshing: (store: Store) => !!store.templateName?.templateNameRefreshing,
  selectTemplateNameTotal: (store: Store) => store.templateName?.templateNameTotal ?? 0,
};
