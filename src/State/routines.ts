import type { ApolloClient } from '@apollo/client';
import { all, spawn } from 'redux-saga/effects';

import * as backgroundDefault from './BackgroundDefault/routines';
import * as block from './Block/routines';
import * as bookmark from './Bookmark/routines';
import * as cache from './Cache/routines';
import * as commentStore from './CommentStore/routines';
import * as community from './Community/routines';
import * as contribute from './Contribute/routines';
import * as createPlan from './CreatePlan/routines';
import * as dishStore from './DishStore/routines';
import * as event from './Event/routines';
import * as experienceMap from './ExperienceMap/routines';
import * as feedback from './Feedback/routines';
import * as follow from './Follow/routines';
import * as friend from './Friend/routines';
import * as generalInformation from './GeneralInformation/routines';
import * as goods from './Goods/routines';
import * as home from './Home/routines';
import * as homeMapRegion from './HomeMapRegion/routines';
import * as homeSearch from './HomeSearch/routines';
import * as location from './Location/routines';
import * as mediaPicker from './MediaPicker/routines';
import * as message from './Message/routines';
import * as myLocation from './MyLocation/routines';
import * as notification from './Notification/routines';
import * as personalLocation from './PersonalLocation/routines';
import * as plan from './Plan/routines';
import * as post from './Post/routines';
import * as profile from './Profile/routines';
import * as reactionSocial from './ReactionSocial/routines';
import * as relatedUser from './RelatedUser/routines';
import * as report from './Report/routines';
import * as setting from './Setting/routines';
import * as spa from './Spa/routines';
import * as startup from './Startup/routines';
import * as sticker from './Sticker/routines';
import * as store from './Store/routines';
import * as transport from './Transport/routines';
import * as voucher from './Voucher/routines';
import * as goneRecords from './goneRecords';
import * as lostAnswers from './lostAnswers';
import * as lostWrites from './lostWrites';
import { ProfileActions } from './Profile';
import { takeEach, takeFirst, takeLatestByKey, takeTurns, type Routine, type Runs } from './routine';

const policies = { reads: takeLatestByKey, writes: takeEach, pages: takeFirst, turns: takeTurns };

type Domain = { [Policy in keyof typeof policies]?: Routine[] } & {
  watchers?: ((client: ApolloClient) => Generator)[];
};

const domains: Domain[] = [
  backgroundDefault,
  block,
  bookmark,
  cache,
  commentStore,
  community,
  contribute,
  createPlan,
  dishStore,
  event,
  experienceMap,
  feedback,
  follow,
  friend,
  generalInformation,
  goneRecords,
  goods,
  home,
  homeMapRegion,
  homeSearch,
  location,
  lostAnswers,
  lostWrites,
  mediaPicker,
  message,
  myLocation,
  notification,
  personalLocation,
  plan,
  post,
  profile,
  reactionSocial,
  relatedUser,
  report,
  setting,
  spa,
  startup,
  sticker,
  store,
  transport,
  voucher,
];

/** Starts every routine of every domain, each on its own: none ends with another. A domain joins by its line above. */
export function* root(client: ApolloClient) {
  const runs: Runs = new Set();
  const signOut = ProfileActions.logout.type;
  yield all(
    domains.flatMap((domain) => [
      ...(Object.keys(policies) as (keyof typeof policies)[]).flatMap((policy) =>
        (domain[policy] ?? []).map((does) => spawn(policies[policy], client, does, signOut, runs)),
      ),
      ...(domain.watchers ?? []).map((watch) => spawn(watch, client)),
    ]),
  );
}
