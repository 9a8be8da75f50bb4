import { useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useSharedValue } from 'react-native-reanimated';

import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { REACTION_LIST } from '@/Constants/reactions';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { Face } from './Face';
import { closeReactionPicker, notePickerOpen } from './picker';
import { getTop } from './place';
import { AnimationEntering, AnimationExiting } from './ReactionPost.config';
import { useStyles } from './styles';
import type { ReactionActionParams } from './types';
import { useReactionSlide } from './useReactionSlide';

type Props = { route: { params?: ReactionActionParams } };

/** The bar of the seven reactions, above the button that was held down. */
export const ReactionPost = withMemo(({ route: { params = {} } }: Props) => {
  const { styles } = useStyles();
  const { onReaction, emoticonReacted } = params;
  const ownIndex = useSharedValue<number | null>(null);
  const activatedIndex = params.activatedIndex ?? ownIndex;
  const slide = useReactionSlide({ activatedIndex, emoticonReacted, onReaction });
  useEffect(notePickerOpen, []);

  const press = (kind: EMOTICON_TYPE) => {
    if (kind !== emoticonReacted) onReaction?.(kind);
    closeReactionPicker();
  };

  return (
    <View style={styles.container}>
      <Pressable
        style={styles.wrapperContainer}
        onPress={closeReactionPicker}
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
      />
      <View style={[styles.place, { top: getTop(params) }]} pointerEvents="box-none">
        <GestureDetector gesture={slide}>
          <Animated.View
            entering={params.wrapperAnimationEntering ?? AnimationEntering}
            exiting={params.wrapperAnimationExiting ?? AnimationExiting}
            style={styles.wrapperReaction}
          >
            {REACTION_LIST.map(({ id }, index) => (
              <Face
                key={id}
                index={index}
                activatedIndex={activatedIndex}
                isGiven={id === emoticonReacted}
                onPress={press}
              />
            ))}
          </Animated.View>
        </GestureDetector>
      </View>
    </View>
  );
});
