/*
 * Shows the parts from which a post is written, together with rows of people to follow, ratings
 * and a plan to share. Parts that need state of their own, such as the text with mentions and the
 * picked pictures, sit in small components, so typing or picking does not render the whole page
 * again. Posting places them among sections with fixed samples and itself holds only the chosen
 * access type. The people are the exception to plain props: their profiles go through the store
 * and the rows find them by user id.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ArrowStrip } from '@/Components/ArrowStrip';
import { AvatarBeta } from '@/Components/AvatarBeta';
import { AvatarUser } from '@/Components/AvatarUser';
import { ButtonFollow } from '@/Components/ButtonFollow';
import { ColorList } from '@/Components/ColorList';
import { ComposerRow } from '@/Components/ComposerRow';
import { CreateSharePlan } from '@/Components/CreateSharePlan';
import { DeleteButton } from '@/Components/DeleteButton';
import { FollowItem } from '@/Components/FollowItem';
import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivSwipeable } from '@/Components/KivSwipeable';
import { KivText } from '@/Components/KivText';
import { MentionInput, useMentionEntry } from '@/Components/MentionInput';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { SelectImage } from '@/Components/SelectImage';
import { Suggestion } from '@/Components/Suggestion';
import { FOLLOW_LIST_TYPE, FOLLOW_STATUS } from '@/Config/follow';
import { ACCESS_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { t } from '@/Locales';
import type { PlanDay } from '@/State/Plan';
import { ProfileActions } from '@/State/Profile';
import { Colors, Images, Styles } from '@/Themes';
import type { MediaItem } from '@/Utils/mediaItem';

import { Section } from './Section';

/**
 * The relative position of inFlow keeps the suggestions in the layout, below the field and pushing
 * down what follows.
 */
const useStyles = getStylesHook({
  stretched: { alignItems: 'stretch' },
  field: { padding: 12, borderRadius: 12, borderWidth: 1, borderColor: Colors.black01 },
  inFlow: { position: 'relative' },
  swatch: { ...Styles.circle(36), marginHorizontal: 5 },
  picture: { width: 160, height: 100, borderRadius: 12 },
  row: { padding: 16, backgroundColor: Colors.white },
});

/**
 * Twenty steps of 18 degrees go once round the colour circle without repeating: id 0 is hue 0, id
 * 5 is 90 and id 19 is 342.
 */
const COLORS = Array.from({ length: 20 }, (_, id) => ({ id, color: `hsl(${id * 18}, 70%, 60%)` }));
/**
 * Two days, each named by its date, with tasks that point to a place by whereId, foodId or stayId.
 * The second task is blocked and has no name, so the card must cope with that. The cast through
 * unknown turns off the check against PlanDay: if that type changes, the compiler will not point
 * here.
 */
const PLAN = {
  name: 'Ba ngày ở Hà Giang',
  price: 2_500_000,
  currencyId: 1,
  tasks: [
    {
      name: '2027-03-08',
      listTask: [
        { id: 1, whereId: 1, beginTime: '08:00', name: 'Đèo Mã Pí Lèng', note: 'Ngắm sông Nho Quế' },
        { id: 2, foodId: 1, beginTime: '12:30', blocked: true },
      ],
    },
    { name: '2027-03-09', listTask: [{ id: 3, stayId: 1, beginTime: '18:00', name: 'Homestay Lô Lô Chải' }] },
  ] as unknown as PlanDay[],
};

function Writing() {
  const { styles } = useStyles();
  // The text lives here because two components need it: the input edits it, and the suggestions
  // get it as the original value.
  const [text, setText] = useState('');
  const { inputProps, suggestion } = useMentionEntry();
  // The hook links the two parts: inputProps go to the field, and suggestion is set only while
  // there is something to suggest. The spread stands before value and onChange, so these two win
  // over props of the same name from the hook.
  return (
    <Section title="Suggestions: type @ or &" style={styles.stretched}>
      <MentionInput
        {...inputProps}
        value={text}
        onChange={setText}
        placeholder={t('common.guide.mention')}
        containerStyle={styles.field}
      />
      {suggestion && <Suggestion {...suggestion} originalValue={text} containerStyle={styles.inFlow} />}
    </Section>
  );
}

function Picking() {
  const { styles } = useStyles();
  const [medias, setMedias] = useState<MediaItem[]>([]);
  // Gets the present list and its setter, so what is picked returns to the state above and from
  // there to SelectImage.
  const pickMedias = usePickMedias({ medias, onChange: setMedias });
  return (
    <Section title="Pictures of a form" style={styles.stretched}>
      <SelectImage medias={medias} onSelectImage={pickMedias} />
    </Section>
  );
}

/**
 * For components that need an onPress to be given, where the press should have no effect.
 */
const noop = () => undefined;

/**
 * One person who is not followed and one who is, the second with a name long enough to test how a
 * row cuts or wraps it. The ids must match the userId values in People.
 */
const STRANGERS = [
  { id: 2, name: 'Nguyễn Thị Ánh', followStatusOfMe: FOLLOW_STATUS.NONE },
  { id: 3, name: 'Công Tằng Tôn Nữ Hoàng Thị Phương Thảo Nguyên', followStatusOfMe: FOLLOW_STATUS.ACCEPTED },
];

function People() {
  const dispatch = useAppDispatch();
  // The rows below carry only ids, so their names and follow states depend on this dispatch. It
  // runs after the first render, which may therefore lack them.
  useEffect(() => {
    // These records hold only a few fields of a profile, and the cast to never lets them pass as
    // the action's argument unchecked.
    for (const user of STRANGERS) dispatch(ProfileActions.getProfileSuccess(user as never));
  }, [dispatch]);
  // Both people appear twice, without and with the follower list type, so each follow state can be
  // compared in both kinds of row. The first row also carries a reaction.
  return (
    <>
      <ButtonFollow userId={2} />
      <FollowItem userId={2} emoticonType="LOVE" />
      <FollowItem userId={3} />
      <FollowItem userId={2} typeList={FOLLOW_LIST_TYPE.FOLLOWER} />
      <FollowItem userId={3} typeList={FOLLOW_LIST_TYPE.FOLLOWER} />
    </>
  );
}

/** What writing a post is made of, and rows of people. */
export function Posting() {
  const { styles } = useStyles();
  // Passed back into the first AvatarUser, so a new choice shows there at once. The second has
  // only a name, which is the case without a date or an access choice.
  const [accessType, setAccessType] = useState<ACCESS_TYPE>(ACCESS_TYPE.PUBLIC);
  // In the rows to swipe, the letter is both React's key and the row's index, so it must differ
  // between rows. The width of 120 for the actions is given to the swipeable as a number,
  // separately from the button that is drawn in that space.
  return (
    <>
      <Section title="Who writes, and for whom" style={styles.stretched}>
        <AvatarUser
          name="Nguyễn Thị Ánh"
          date="12 March, 2026"
          accessType={accessType}
          onSubmitAccessType={setAccessType}
        />
        <AvatarUser name="Công Tằng Tôn Nữ Hoàng Thị Phương Thảo Nguyên" />
      </Section>
      <Section title="AvatarBeta" style={{ flexDirection: 'row', alignItems: 'center' }}>
        <AvatarBeta />
        <AvatarBeta source={Images.onboarding_01} size={56} borderWidth={4} margin={[0, 16]} onPress={noop} />
        <AvatarBeta source={Images.onboarding_02} borderWidth={0} />
      </Section>
      <Writing />
      <Section title="ArrowStrip" style={styles.stretched}>
        <ArrowStrip
          data={COLORS}
          step={200}
          renderItem={({ item }) => <View style={[styles.swatch, { backgroundColor: item.color }]} />}
        />
      </Section>
      <Section title="Colours of a text" style={styles.stretched}>
        <ColorList />
      </Section>
      <Section title="Rows to swipe" style={styles.stretched}>
        {['a', 'b'].map((index) => (
          <KivSwipeable
            key={index}
            index={index}
            actionsWidth={120}
            renderRightActions={() => <KivButton>{t('common.delete')}</KivButton>}
          >
            <KivText style={styles.row}>{`Row ${index}`}</KivText>
          </KivSwipeable>
        ))}
      </Section>
      <Section title="People to follow" style={styles.stretched}>
        <People />
      </Section>
      <Section title="Places">
        <ReviewPoint averagePoint={4.5} totalReview={1500} />
        <ReviewPoint averagePoint={4.5} totalReview={1500} isShort />
        <View>
          <KivImage source={Images.onboarding_01} style={styles.picture} />
          <DeleteButton onPress={() => undefined} />
        </View>
      </Section>
      <Picking />
      <Section title="Begin a post" style={styles.stretched}>
        <ComposerRow
          text={t('post.placeholder')}
          pictures={{ showOnMode: SHOW_ON_MODE.PROFILE }}
          onPress={noop}
        />
        <ComposerRow text={t('common.your.plan.share')} isButton onPress={noop} />
      </Section>
      <Section title="A plan to share" style={styles.stretched}>
        <CreateSharePlan dataPlan={PLAN} />
      </Section>
    </>
  );
}
