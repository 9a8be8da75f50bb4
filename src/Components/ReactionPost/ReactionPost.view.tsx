/*
 * Draws the reaction bar over a see-through full-screen layer and lets the user choose by press or
 * by slide. Both ways end in closeReactionPicker, which calls the function that usePicker has
 * registered and so turns isOpen false. The bar then plays its exit animation while the layer lets
 * touches through, and the route is removed after that.
 */
import { Pressable, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useSharedValue } from 'react-native-reanimated';

import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { REACTION_LIST } from '@/Constants/reactions';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { NavigationHandle } from '@/Utils/navigationState';

import { Face } from './Face';
import { closeByPressBeside, closeReactionPicker } from './picker';
import { getTop } from './place';
import { AnimationEntering, AnimationExiting } from './ReactionPost.config';
import { useStyles } from './styles';
import type { ReactionActionParams } from './types';
import { usePicker } from './usePicker';
import { useReactionSlide } from './useReactionSlide';

type Props = { navigation: NavigationHandle; route: { params?: ReactionActionParams } };

/** The bar of the seven reactions, above the button that was held down. */
export const ReactionPost = withMemo(({ navigation, route: { params = {} } }: Props) => {
  const { styles } = useStyles();
  const { onReaction, emoticonReacted } = params;
  // Made even when the caller brings its own value, since hooks must run in the same order on
  // every render.
  const ownIndex = useSharedValue<number | null>(null);
  // With the caller's value, a slide that began on the button lights up the faces here; without it
  // the bar follows only its own slide.
  const activatedIndex = params.activatedIndex ?? ownIndex;
  const slide = useReactionSlide({ activatedIndex, emoticonReacted, onReaction });
  const isOpen = usePicker(navigation);

  // Keeps the same rule as the slide, which gets no canTakeBack here: the reaction already given
  // is not reported again, yet the bar closes.
  const press = (kind: EMOTICON_TYPE) => {
    if (kind !== emoticonReacted) onReaction?.(kind);
    closeReactionPicker();
  };

  // The closing Pressable fills the layer and is drawn first, so the bar lies above it. The bar's
  // holder spans the full width, and its box-none lets presses beside the bar fall through to that
  // Pressable.
  return (
    // The screen beneath is usable again as soon as the choice is made.
    <View style={styles.container} pointerEvents={isOpen ? 'auto' : 'none'}>
      <Pressable
        style={styles.wrapperContainer}
        onPress={closeByPressBeside}
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
      />
      <View style={[styles.place, { top: getTop(params) }]} pointerEvents="box-none">
        {isOpen && (
          <Animated.View
            entering={params.wrapperAnimationEntering ?? AnimationEntering}
            exiting={params.wrapperAnimationExiting ?? AnimationExiting}
          >
            <GestureDetector gesture={slide}>
              <View style={styles.wrapperReaction}>
                {REACTION_LIST.map(({ id }, index) => (
                  <Face
                    key={id}
                    index={index}
                    activatedIndex={activatedIndex}
                    isGiven={id === emoticonReacted}
                    onPress={press}
                  />
                ))}
              </View>
            </GestureDetector>
          </Animated.View>
        )}
      </View>
    </View>
  );
});
