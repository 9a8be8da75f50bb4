/*
 * Shows the album as a grid of three columns, with the album's name and the confirm button in the
 * header. The logic hook holds the selection; each tile works out its own marks from it and
 * reports a press back. Where access is refused the list stays in place but neither scrolls nor
 * lets the user change albums, and the empty state is told of the refusal.
 */
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { KivFlashList } from '@/Components/KivFlashList';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { LimitedAccess } from './components/LimitedAccess';
import { MediaTile } from './components/MediaTile';
import { NoMedias } from './components/NoMedias';
import { QualityBar } from './components/QualityBar';
import { useMediasByAlbumLogic } from './MediasByAlbum.logic';
import { useStyles } from './MediasByAlbum.styles';
import { isTooLarge } from './useSelection';

/** Lets the user choose photos and videos of their phone, and hands them to the screen that has asked. */
export const MediasByAlbum = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { albums, pages, selected, quality, canConfirm, isReady, ON_DONE, handlers } =
    useMediasByAlbumLogic(props);
  const { showQualityOption, submitTitle = t('common.done') } = props.route.params ?? {};
  // Only an explicit false counts as refused. While the answer is still undefined the title can be
  // pressed and the list scrolls.
  const isRefused = props.haveReadPhotoPermission === false;
  // The bar appears with the first chosen medium. The list then gives up its bottom padding, as
  // the bar brings its own.
  const showQuality = !!showQualityOption && selected.length > 0;

  // Reads like "Done (3)". It stays visible but disabled while the selection is not ready.
  const done = canConfirm && (
    <HeaderAction disabled={!isReady} onPress={ON_DONE}>{`${submitTitle} (${selected.length})`}</HeaderAction>
  );

  return (
    <View style={styles.container}>
      <Header
        title={props.albumName || t('common.photo.library')}
        titleIcon={props.albumName ? 'down' : undefined}
        onPressTitle={isRefused ? undefined : handlers.ON_PRESS_TITLE}
        RightComponent={done}
      />
      <KivFlashList
        pages={pages}
        numColumns={3}
        extraData={selected}
        scrollEnabled={!isRefused}
        onEndReachedThreshold={0.2}
        contentContainerStyle={[styles.grid, !showQuality && styles.aboveSystemBar]}
        ListHeaderComponent={<LimitedAccess isRead={albums === 'read'} onChange={handlers.ON_REFRESH} />}
        ListEmptyComponent={<NoMedias albums={albums} handlers={handlers} isRefused={isRefused} />}
        renderItem={({ item }) => {
          // Compared by id, so a tile keeps its mark even if the page holds another object for the
          // same medium. `extraData` above makes the list draw its tiles again when the selection
          // changes.
          const selectedIndex = selected.findIndex(({ id }) => id === item.id);
          // For a tile that is not chosen the index is -1 and this is undefined, which turns both
          // flags below to false.
          const chosen = selected[selectedIndex];
          return (
            <MediaTile
              item={item}
              selectedIndex={selectedIndex}
              isMeasuring={!!chosen?.isMeasuring}
              isError={!!chosen && isTooLarge(chosen)}
              onPress={handlers.ON_TOGGLE_SELECT_MEDIA}
            />
          );
        }}
      />
      {showQuality && <QualityBar quality={quality} onSelect={handlers.ON_SELECT_QUALITY} />}
    </View>
  );
});
