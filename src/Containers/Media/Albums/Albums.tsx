/*
 * Lays out the album screen: a header that stays still and, below it, an animated panel with the
 * list of albums. The albums come from the store, the selected id from the route's parameters, and
 * the movement from useAlbumsLogic. The header offers two ways out: its title closes the panel
 * alone, its back button leaves choosing media altogether.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Header } from '@/Components/Header';
import { KivList } from '@/Components/KivList';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { AlbumItem } from './AlbumItem';
import { useAlbumsLogic } from './Albums.logic';
import { useStyles } from './Albums.styles';

/** Slides down over the picker, for another album to choose from. */
export const Albums = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { handlers, panelStyle } = useAlbumsLogic(props);
  // Also given to the list as extraData: a new choice leaves the albums array as it was, and the
  // list would otherwise have no reason to draw its rows again.
  const { selectedAlbumId } = props.route.params;
  return (
    <View style={styles.screen}>
      <Header
        title={t('common.album')}
        titleIcon="down"
        onPressTitle={handlers.ON_GO_BACK}
        onGoBack={handlers.ON_EXIT_CHOOSE_MEDIA}
      />
      <Animated.View style={[styles.panel, panelStyle]}>
        <KivList
          data={props.albums}
          extraData={selectedAlbumId}
          bounces
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <AlbumItem
              item={item}
              isSelected={item.id === selectedAlbumId}
              onPress={handlers.ON_PRESS_ALBUM}
            />
          )}
        />
      </Animated.View>
    </View>
  );
});
