/*
 * Draws the row at the top of a public feed that starts a new post, with the progress of a post
 * being created below it. The feed type decides the look: a plan feed gets a real button, the
 * other feeds get a box with a placeholder text, and the experience feed also gets the picture
 * button. Presses on the row go through the login wrapper before they reach onPress.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CreatePostProgress } from '@/Components/CreatePostProgress';
import { KivButton } from '@/Components/KivButton';
import { KivImage, type PictureInput } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { TAB_COMMUNITY } from '@/Config/community';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { RequireLoginService } from '@/Navigation/service';
import { Images, TEXT_TYPE } from '@/Themes';

import type { FeedType } from '../ListCommunity';
import { PictureButton } from './PictureButton';
import { useStyles } from './styles';

type Props = {
  type: FeedType;
  avatar?: PictureInput;
  /** Starts the kind of post that the feed shows. */
  onPress: () => void;
};

/** Invites the user to write a post of their own. */
export const Header = withMemo(({ type, avatar, onPress }: Props) => {
  const { styles, dynamicColors } = useStyles();
  // Both the row and the plan button inside it use this one handler, so a press on either meets
  // the same login step.
  const start = RequireLoginService.handle(onPress);
  const isPlan = type === TAB_COMMUNITY.PLAN_SHARING;
  const isExperience = type === TAB_COMMUNITY.EXPERIENCE_SHARING;

  // For plans the row takes the accessibility role 'none', because the KivButton inside it is the
  // button to announce. PictureButton stands outside the pressable entry, so its press opens the
  // albums without also running start.
  return (
    <View style={styles.container}>
      <View style={styles.row}>
        <ButtonPreventDoubleClick
          style={styles.entry}
          accessibilityRole={isPlan ? 'none' : 'button'}
          onPress={start}
        >
          <View style={styles.avatarRing}>
            <KivImage source={avatar ?? Images.avatarDefault} style={styles.avatar} />
          </View>
          {isPlan ? (
            <KivButton
              type={BUTTON_TYPE.OUTLINE}
              fullRounded={false}
              color={dynamicColors.azureRadiance}
              style={styles.planButton}
              onPress={start}
            >
              {t('common.your.plan.share')}
            </KivButton>
          ) : (
            <View style={styles.box}>
              <KivText type={TEXT_TYPE.TIPS_1} color={dynamicColors.gray} numberOfLines={1}>
                {t(isExperience ? 'post.experience.placeholder' : 'location.review.placeholder')}
              </KivText>
            </View>
          )}
        </ButtonPreventDoubleClick>
        {isExperience && <PictureButton />}
      </View>
      <CreatePostProgress />
    </View>
  );
});
