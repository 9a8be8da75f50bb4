import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Gallery } from '@/Components/Gallery';
import { ScreenStatusBar } from '@/Components/ScreenStatusBar';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { Action } from './components/Action';
import { useMediaViewerLogic, type MediaViewerProps } from './MediaViewer.logic';
import { useStyles } from './MediaViewer.styles';

/** Photos and videos one by one on the whole screen; they grow out of the tile that was pressed. */
export const MediaViewer = withMemo((props: MediaViewerProps) => {
  const { styles } = useStyles();
  const { state, medias, galleryRef, flight, headerOpacity, handlers } = useMediaViewerLogic(props);
  const { triggerAnimation } = flight;

  const backgroundStyle = useAnimatedStyle(() => ({ opacity: triggerAnimation.get() }));
  // The bar comes at the very end of the opening flight.
  const barStyle = useAnimatedStyle(() => ({
    opacity: headerOpacity.get() * Math.max(0, triggerAnimation.get() * 10 - 9),
  }));

  return (
    <View style={styles.screen} accessibilityViewIsModal onAccessibilityEscape={handlers.ON_GO_BACK}>
      <ScreenStatusBar hidden animated />
      <Animated.View style={[styles.background, backgroundStyle]} />
      {medias.length > 0 && (
        <Gallery
          ref={galleryRef}
          data={medias}
          initialIndex={state.index}
          flight={flight}
          // A single tap, which waits for as long, shows and hides the bar.
          doubleTapInterval={250}
          onIndexChange={handlers.ON_INDEX_CHANGE}
          onTap={handlers.ON_TAP_GALLERY}
        />
      )}
      <Animated.View
        style={[styles.bar, barStyle]}
        pointerEvents={state.isBarShown ? 'box-none' : 'none'}
        aria-hidden={!state.isBarShown}
      >
        <Action
          index={state.index}
          count={medias.length}
          downloading={state.downloading}
          onDownload={handlers.ON_DOWNLOAD}
          onGoBack={handlers.ON_GO_BACK}
          onStep={handlers.ON_STEP}
        />
      </Animated.View>
    </View>
  );
});
