import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { bindActionCreators, type ActionCreatorsMapObject } from 'redux';

import { getShareInput } from '@/Components/ModalShare/getShareInput';
import { useShareDraft } from '@/Components/ModalShare/useShareDraft';
import { useYourReviewLogic } from '@/Components/YourReview/YourReview.logic';
import {
  formatLocationFromLocationAddedJson,
  CreatePlanActions,
  type PlanLocationRow,
} from '@/State/CreatePlan';
import { ContributeActions } from '@/State/Contribute';
import { HomeSearchActions } from '@/State/HomeSearch';
import { PersonalLocationActions } from '@/State/PersonalLocation';
import { PostActions } from '@/State/Post';
import { ProfileActions } from '@/State/Profile';
import { inWorld, type Phone } from '@/State/testWorld';
import { VoucherActions } from '@/State/Voucher';
import { setStoreHandle } from '@/Utils/storeHandle';

import { useCreatePersonalLocationLogic } from './Map/CreatePersonalLocation/CreatePersonalLocation.logic';
import { useCreateGoodsLogic } from './Place/CreateGoods/CreateGoods.logic';
import { useCreateLocationLogic } from './Place/CreateLocation/CreateLocation.logic';
import { useSubmission } from './Plan/CreateAndUpdatePlan/useSubmission';
import { mapPropsToValues } from './Plan/CreateAndUpdatePlan/values';
import { getNewPost } from './Post/CreatePost/requests';
import { useFoundDraft, usePostDraft } from './Post/CreatePost/usePostDraft';
import { useCreateVoucherLogic } from './Voucher/CreateVoucher/CreateVoucher.logic';

jest.mock('@/Components/QuestionModal/useLeaveQuestion', () => ({ useLeaveQuestion: () => ({}) }));

jest.mock('expo/src/winter/fetch', () => {
  const send: typeof fetch = require('node:vm').runInThisContext('fetch');
  // That of phones has a native part, and their signals are not Node's.
  return { fetch: ((url, { signal: _signal, ...options } = {}) => send(url, options)) as typeof fetch };
});

const TEXT = 'Bánh xèo bà Dưỡng';
const medias = [{ id: 1, url: 'https://a.b/bay.jpg' }];
const address = { userInput: 'Đà Nẵng', foundAddress: 'Đà Nẵng', country: 'Việt Nam' };
const point = { latitude: 16.05, longitude: 108.2, ...address };
const task = { listId: 'a', hour: '08:00', locationType: 'WHERE', whereId: 1 } as PlanLocationRow;
const locationAddedList = formatLocationFromLocationAddedJson({ 0: [task] }, 1);
const offer = {
  typeOfVoucher: ['FOOD'],
  startTime: '10/05/2090',
  endTime: '11/05/2090',
  guide: 'Mang theo',
  condition: 'Không',
  phone: '0905123456',
  otherLocations: [{ id: 'a', name: 'Chợ Cồn', address: '' }],
};

type Written = { text: string; write: () => void; send: () => void };
type Form = { values: object; setValues: (patch: never) => void; submit: () => unknown };

/** A form whose other fields are filled in as the service would take them. */
const fill = ({ values, setValues, submit }: Form, name: string, others = {}): Written => ({
  text: (values as Record<string, string>)[name]!,
  write: () => setValues({ ...others, [name]: TEXT } as never),
  send: () => void submit(),
});

/** What a screen for something new is given. */
const give = ({ dispatch }: Phone, requests: ActionCreatorsMapObject) =>
  ({ route: {}, currencyIdDefault: '1', location: {}, ...bindActionCreators(requests, dispatch) }) as never;

const usePost = () => {
  const found = useFoundDraft({});
  const [content, setContent] = useState(found?.content ?? '');
  const draft = { content, accessType: 'PUBLIC', medias: [], tagUser: [] } as const;
  const send = usePostDraft({}, found, draft);
  return {
    text: content,
    write: () => setContent(TEXT),
    send: () => send(draft, PostActions.createPostRequest, getNewPost({ draft, params: {} })),
  };
};
const useShare = () => {
  const { draft, write, send } = useShareDraft(1, true);
  const input = getShareInput({ postId: 1, creator: { id: 1 } } as never, draft)!;
  return { text: draft.content, write: () => write({ content: TEXT }), send: () => send({ input }) };
};
const usePlan = (phone: Phone) => {
  const props = give(phone, { createPlan: CreatePlanActions.createPlanRequest });
  const initial = mapPropsToValues({ currencyIdDefault: '1' });
  const confirm = async () => true;
  return useSubmission({ props, initial, isReady: true, confirm, saveDraft: () => {} }).form;
};
const usePlace = (phone: Phone) =>
  useCreateLocationLogic(give(phone, { createLocation: ContributeActions.createLocationRequest })).form;
const useGoods = (phone: Phone) =>
  useCreateGoodsLogic(give(phone, { createGoods: ContributeActions.createContributeItemRequest })).form;
const useVoucher = (phone: Phone) => {
  const { createVoucherRequest: createVoucher } = VoucherActions;
  const { getCountriesRequest: getCountryList } = HomeSearchActions;
  return useCreateVoucherLogic(give(phone, { createVoucher, getCountryList })).form;
};
const usePersonalPlace = (phone: Phone) => {
  const { createLocationRequest: createLocation } = PersonalLocationActions;
  return useCreatePersonalLocationLogic(give(phone, { createLocation })).form;
};

const price = { price: '5,000', measurementId: '1', adId: 1, medias };
const kinds: [name: string, request: string, useKind: (phone: Phone) => Written][] = [
  ['post', 'createPost', usePost],
  ['share', 'sharePost', useShare],
  ['review', 'createPost', () => fill(useYourReviewLogic({ whereId: 1 }).form, 'content')],
  ['plan', 'createPlan', (phone) => fill(usePlan(phone), 'planName', { locationAddedList })],
  [
    'place',
    'createLocations',
    (phone) => fill(usePlace(phone), 'name', { ...point, medias, locationType: 'WHERE' }),
  ],
  ['price', 'createGoods', (phone) => fill(useGoods(phone), 'name', price)],
  ['voucher', 'createVoucher', (phone) => fill(useVoucher(phone), 'name', { ...offer, medias })],
  ['place of one’s own', 'createLocations', (phone) => fill(usePersonalPlace(phone), 'name', point)],
];

test.each(kinds)(
  'a %s that is refused after its form was left stands in the next one, also after a restart, but for nobody else',
  (_name, request, useKind) =>
    inWorld(async ({ world }, start) => {
      const open = (phone: Phone) => {
        setStoreHandle(phone.store);
        const wrapper = ({ children }: { children: ReactNode }) => (
          <Provider store={phone.store}>{children}</Provider>
        );
        return renderHook(() => useKind(phone), { wrapper });
      };
      const stored = new Map<string, string>();
      const phone = await start(1, stored);
      let form = open(phone);
      act(() => form.result.current.write());
      world.obstruct(request, { refuse: 'INTERNAL_SERVER_ERROR', delay: 100 });
      act(() => form.result.current.send());
      const openNext = () => {
        form.unmount();
        form = open(phone);
        return form.result.current.text;
      };
      expect(openNext()).toBe('');
      await waitFor(() => expect(openNext()).toBe(TEXT));

      await phone.leave();
      const later = await start(undefined, stored);
      const found = open(later);
      expect(found.result.current.text).toBe(TEXT);
      act(() => void later.dispatch(ProfileActions.logout()));
      found.unmount();
      const { accessToken: token, ...session } = world.signIn(2);
      later.dispatch(ProfileActions.login({ token, ...session }));
      expect(open(later).result.current.text).toBe('');
    })(),
);
