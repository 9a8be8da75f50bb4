/*
 * Draws a profile as one list: the head above, the rows of the chosen tab, and a foot for loading
 * or emptiness. The logic hook supplies the rows, flags and handlers, and the rows tell by their
 * fields which component draws them. Until the profile is loaded, or when it isn't available, only
 * the profile details appear in place of the list.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { CardPostTimeOrLocationProfile } from '@/Components/CardPostTimeOrLocationProfile';
import { EmptyState } from '@/Components/EmptyState';
import { KivFlashList } from '@/Components/KivFlashList';
import { PagesEmpty } from '@/Components/PagedList/PagesEmpty';
import { PagesFoot } from '@/Components/PagedList/PagesFoot';
import { IS_ANDROID, IS_IOS } from '@/Constants/platform';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, Metrics } from '@/Themes';

import type { Props } from '.';
import { PostTabs, PostTiles, ProfileInfo } from '../components';
import { CoverBehind } from './CoverBehind';
import { ProfileHead } from './ProfileHead';
import { useTabProfileLogic } from './TabProfile.logic';
import { useStyles } from './TabProfile.styles';
import { TAB, type PostRow } from './usePostRows';

const getKey = ({ id }: PostRow) => id;
/**
 * Lets the list reuse a cell only for rows of the same build. The kinds are told apart by the
 * fields they carry, as in renderRow, so a new kind of row needs a case in both.
 */
const getType = (row: PostRow) => ('posts' in row ? 'posts' : 'group' in row ? 'group' : 'tabs');
/**
 * Row 0 is the tabs only for the owner; for others it would be posts, hence the undefined further
 * down. Kept outside the component so that the list gets the same array on each render.
 */
const FIRST_ROW = [0];
/**
 * The offset stops the tabs below the status bar. The logic hook subtracts the same height for its
 * sticking point and least height, so these must change together.
 */
const STICKY = {
  offset: Metrics.statusBarHeight,
  hideRelatedCell: true,
  useNativeDriver: IS_IOS || IS_ANDROID,
};

/** The profile of the signed-in user or of anybody else. */
export const TabProfile = withMemo((props: Props) => {
  const { userId, isOwner, isGoBack, name } = props;
  const { styles } = useStyles();
  const {
    list,
    leastHeight,
    load,
    isLoaded,
    isNotAvailable,
    tab,
    pages,
    rows,
    pictures,
    handlers,
    ...animated
  } = useTabProfileLogic(props);

  // Stands after the hooks, which have to run in the same order on each render. The id is 0 when
  // the route gives none and nobody is signed in.
  if (!userId) return <View style={styles.screen} />;
  // On iOS a list can be pulled past its top, which gives the negative offsets that make the cover
  // grow. Both returns below place it first in the same view, so it stays mounted when loading
  // ends.
  const coverBehind = IS_IOS && !isNotAvailable && (
    <CoverBehind userId={userId} style={animated.bannerAnimatedStyle} />
  );
  if (isNotAvailable || !isLoaded)
    return (
      <View style={styles.screen}>
        {coverBehind}
        <ProfileInfo userId={userId} isGoBack={isGoBack} isNotAvailable={isNotAvailable} load={load} />
      </View>
    );

  // Reads tab from its closure, which is why the list also gets tab as extraData; otherwise a cell
  // with an unchanged item could keep the former tab.
  const renderRow = ({ item }: { item: PostRow }) => {
    if ('posts' in item) return <PostTiles posts={item.posts} userId={userId} />;
    if (!('group' in item)) return <PostTabs index={tab} onChangeTab={handlers.ON_CHANGE_TAB} />;
    const { postId, title } = item.group;
    // Group rows appear only in the time and location tabs, so two cases are enough. The title
    // doubles as the key: it goes on as startTime for a month and as keyCountry for a country.
    const open = tab === TAB.TIME ? handlers.ON_PRESS_POST_TIME : handlers.ON_PRESS_POST_LOCATION;
    return <CardPostTimeOrLocationProfile postId={postId} title={title} onPress={() => open(title)} />;
  };
  const empty = (
    <EmptyState
      image={Images.pita_empty}
      imageStyle={styles.emptyPicture}
      text={t(isOwner ? 'post.empty' : 'post.empty.other.user')}
      style={styles.empty}
    />
  );
  // Emptiness is read from pages.rows, since the owner's rows hold the tabs even without posts and
  // never count zero. The status bar strip comes after the list to lie over it, and lets touches
  // through.
  return (
    <View style={styles.screen}>
      {coverBehind}
      <KivFlashList
        ref={list}
        data={rows}
        extraData={tab}
        renderItem={renderRow}
        getItemType={getType}
        keyExtractor={getKey}
        stickyHeaderIndices={isOwner ? FIRST_ROW : undefined}
        stickyHeaderConfig={STICKY}
        refreshing={pages.isPulled}
        onRefresh={handlers.ON_REFRESH}
        progressViewOffset={Metrics.statusBarHeight}
        onEndReached={pages.ON_LOAD_MORE}
        onEndReachedThreshold={1}
        onScroll={handlers.ON_SCROLL}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <View onLayout={handlers.ON_HEAD_LAYOUT}>
            <ProfileHead
              userId={userId}
              isOwner={isOwner}
              isGoBack={isGoBack}
              name={name}
              onPressAvatar={pictures.onPressAvatar}
              onPressBanner={pictures.onPressBanner}
              onPressFollowers={handlers.ON_SELECT_FOLLOWERS}
              onPressFollowings={handlers.ON_SELECT_FOLLOWINGS}
            />
          </View>
        }
        ListFooterComponent={
          pages.rows.length === 0 ? <PagesEmpty pages={pages} Part={empty} /> : <PagesFoot pages={pages} />
        }
        contentContainerStyle={[styles.list, { minHeight: leastHeight }]}
      />
      <Animated.View style={[styles.statusBar, animated.statusBarAnimatedStyle]} pointerEvents="none" />
      {pictures.renderPictureOptions()}
    </View>
  );
});
