import { useCallback } from 'react';
import { View } from 'react-native';

import { CardLocation } from '@/Components/CardLocation';
import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { BlockedLine, LockCover } from '@/Components/LockCover';
import { MoreButton } from '@/Components/MoreButton';
import { usePages } from '@/HOOK/usePages';
import { useUserName } from '@/HOOK/useUserName';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { LocationCard } from '@/State/Location';
import { CheckOnlyCreateOnePostAtOneTime } from '@/State/Post';
import { getLongName } from '@/Utils/textFormat';

import { VisitedMap } from '../components/VisitedMap';
import type { Props } from '.';
import { EmptyMyMap } from './components/EmptyMyMap';
import { useStyles } from './MyMap.styles';
import { useVisitMenu } from './useVisitMenu';

const NAME_LENGTH = 15;

/** The places that a user has been to; their own ones can be shared, rated and taken away. */
export const MyMap = withMemo((props: Props) => {
  const { userId, isOwner, visits, getMyVisitedLocations } = props;
  const { styles } = useStyles();
  const { openMenu, renderMenu } = useVisitMenu();
  const pages = usePages(
    {
      rows: visits.all,
      hasMore: false,
      isNeeded: !!userId,
      ask: ({ isRefresh: refreshing, callback }) =>
        getMyVisitedLocations({ userId: userId!, refreshing, callback }),
    },
    [userId],
  );

  const share = CheckOnlyCreateOnePostAtOneTime(() =>
    push(ROUTE_NAME.CREATE_SHARE_MY_MAP, { data: visits.all }),
  );
  const renderCard = useCallback(
    (visit: LocationCard, style: object) => (
      <CardLocation
        item={visit}
        disabled={visit.blocked}
        OverlayImageComponent={visit.blocked ? LockCover : undefined}
        containerStyle={style}
      >
        {visit.blocked && <BlockedLine />}
        {isOwner && !!visit.id && <MoreButton onPress={() => openMenu(visit)} />}
      </CardLocation>
    ),
    [isOwner, openMenu],
  );
  const shortName = getLongName({ text: useUserName(userId), maxCharacter: NAME_LENGTH });
  const othersTitle = shortName ? t('common.map.of', { userName: shortName }) : t('common.map');
  return (
    <View style={styles.screen}>
      <Header
        title={isOwner ? t('common.my.map') : othersTitle}
        RightComponent={
          isOwner && visits.all.length > 0 && <HeaderAction onPress={share}>{t('common.share')}</HeaderAction>
        }
      />
      <VisitedMap
        pins={visits.all}
        counts={visits}
        pages={pages}
        renderCard={renderCard}
        emptyNote={<EmptyMyMap isOwner={isOwner} isSmall />}
        ListEmptyComponent={<EmptyMyMap isOwner={isOwner} />}
      />
      {renderMenu()}
    </View>
  );
});
