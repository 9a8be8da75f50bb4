import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  templateNameList: [] as unknown[],
  templateNameLoading: false,
  templateNameRefreshing: false,
  templateNameTotal: 0,
};
type Store = { templateName?: typeof initialState };

const emptyList: unknown[] = [];

/** The pattern of a paged list: copy the folder for a new one. Nothing in the app starts it. */
const slice = createSlice({
  name: 'TemplateName',
  initialState,
  reducers: {
    getTemplateNameListRequest(state, { payload }: PayloadAction<{ isRefresh?: boolean; offset?: number }>) {
      state.templateNameLoading = !payload.isRefresh;
      state.templateNameRefreshing = !!payload.isRefresh;
    },
    getTemplateNameListSuccess(
      state,
      { payload }: PayloadAction<{ offset: number; data: unknown[]; count: number }>,
    ) {
      state.templateNameLoading = false;
      state.templateNameRefreshing = false;
      state.templateNameTotal = payload.count;
      state.templateNameList =
        payload.offset > 0 ? [...state.templateNameList, ...payload.data] : payload.data;
    },
    getTemplateNameListFailure(state) {
      state.templateNameLoading = false;
      state.templateNameRefreshing = false;
    },
  },
});

export const { actions: TemplateNameActions, reducer: TemplateNameReducer } = slice;
export const TemplateNameSelectors = {
  selectTemplateNameList: (store: Store) => store.templateName?.templateNameList ?? emptyList,
  selectTemplateNameLoading: (store: Store) => !!store.templateName?.templateNameLoading,
  selectTemplateNameRefreshing: (store: Store) => !!store.templateName?.templateNameRefreshing,
  selectTemplateNameTotal: (store: Store) => store.templateName?.templateNameTotal ?? 0,
};
