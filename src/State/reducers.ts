import { combineReducers } from '@reduxjs/toolkit';

import { AttemptReducer } from './Attempt';
import { BackUpUserActionReducer } from './BackUpUserAction';
import { BackgroundDefaultReducer } from './BackgroundDefault';
import { BlockReducer } from './Block';
import { BookmarkReducer } from './Bookmark';
import { CacheReducer } from './Cache';
import { CommentStoreReducer } from './CommentStore';
import { CommunityReducer } from './Community';
import { ContributeReducer } from './Contribute';
import { CreatePlanReducer } from './CreatePlan';
import { DishStoreReducer } from './DishStore';
import { EventReducer } from './Event';
import { ExperienceMapReducer } from './ExperienceMap';
import { FeedbackReducer } from './Feedback';
import { FollowReducer } from './Follow';
import { FriendReducer } from './Friend';
import { GeneralInformationReducer } from './GeneralInformation';
import { GoodsReducer } from './Goods';
import { HomeReducer } from './Home';
import { HomeMapRegionReducer } from './HomeMapRegion';
import { HomeSearchReducer } from './HomeSearch';
import { LanguageReducer } from './Language';
import { LocationReducer } from './Location';
import { LocationStoreReducer } from './LocationStore';
import { MediaPickerReducer } from './MediaPicker';
import { MessageReducer } from './Message';
import { MyLocationReducer } from './MyLocation';
import { NavigationReducer } from './Navigation';
import { NotificationReducer } from './Notification';
import { PersonalLocationReducer } from './PersonalLocation';
import { PlanReducer } from './Plan';
import { PostReducer } from './Post';
import { PostDraftReducer } from './PostDraft';
import { ProfileReducer } from './Profile';
import { ReactionSocialReducer } from './ReactionSocial';
import { RecentSearchReducer } from './RecentSearch';
import { RelatedUserReducer } from './RelatedUser';
import { ReportReducer } from './Report';
import { SettingReducer } from './Setting';
import { SpaReducer } from './Spa';
import { StartupReducer } from './Startup';
import { StickerReducer } from './Sticker';
import { StoreReducer } from './Store';
import { TemplateNameReducer } from './TemplateName';
import { TextDraftReducer } from './TextDraft';
import { TransportReducer } from './Transport';
import { VoucherReducer } from './Voucher';
import { forgetFormerUser } from './kept';
import { dropLostRecords } from './lostRecords';

const slices = combineReducers({
  templateName: TemplateNameReducer,
  startup: StartupReducer,
  cache: CacheReducer,
  notification: NotificationReducer,
  profile: ProfileReducer,
  language: LanguageReducer,
  backgroundDefault: BackgroundDefaultReducer,
  mediaPicker: MediaPickerReducer,
  homeSearch: HomeSearchReducer,
  feedback: FeedbackReducer,
  backUpUserAction: BackUpUserActionReducer,
  block: BlockReducer,
  report: ReportReducer,
  message: MessageReducer,
  createPlan: CreatePlanReducer,
  follow: FollowReducer,
  plan: PlanReducer,
  contribute: ContributeReducer,
  bookmark: BookmarkReducer,
  location: LocationReducer,
  generalInformation: GeneralInformationReducer,
  friend: FriendReducer,
  relatedUser: RelatedUserReducer,
  post: PostReducer,
  postDraft: PostDraftReducer,
  textDraft: TextDraftReducer,
  recentSearch: RecentSearchReducer,
  myLocation: MyLocationReducer,
  goods: GoodsReducer,
  sticker: StickerReducer,
  community: CommunityReducer,
  locationStore: LocationStoreReducer,
  commentStore: CommentStoreReducer,
  attempt: AttemptReducer,
  reactionSocial: ReactionSocialReducer,
  home: HomeReducer,
  homeMapRegion: HomeMapRegionReducer,
  store: StoreReducer,
  spa: SpaReducer,
  event: EventReducer,
  transport: TransportReducer,
  experienceMap: ExperienceMapReducer,
  navigation: NavigationReducer,
  setting: SettingReducer,
  personalLocation: PersonalLocationReducer,
  dishStore: DishStoreReducer,
  voucher: VoucherReducer,
});

export type RootState = ReturnType<typeof slices>;

/** The whole state: one member for each domain. What stays of it after a log-out is said in `kept.ts`. */
export const reducers = forgetFormerUser(dropLostRecords(slices));
