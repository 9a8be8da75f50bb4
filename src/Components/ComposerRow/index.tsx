import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CreatePostProgress } from '@/Components/CreatePostProgress';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import type { PictureInput } from '@/Components/KivImage';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { RequireLoginService } from '@/Navigation/service';
import { TEXT_TYPE } from '@/Themes';

import { PictureButton, type PictureButtonProps } from './PictureButton';
import { useStyles } from './styles';

type ComposerRowProps = {
  avatar?: PictureInput;
  text: string;
  /** For what is chosen rather than written: a button in place of the box. */
  isButton?: boolean;
  /** With it a post can also begin with its pictures. */
  pictures?: PictureButtonProps;
  onPress: () => void;
};

/** Invites the user to write a post of their own, and shows how far the last one is on its way. */
export const ComposerRow = withMemo((props: ComposerRowProps) => {
  const { avatar, text, isButton = false, pictures, onPress } = props;
  const { styles, dynamicColors } = useStyles();
  const start = () => void RequireLoginService.lead(onPress)();
  return (
    <View style={styles.container}>
      <View style={styles.row}>
        <ButtonPreventDoubleClick
          style={styles.entry}
          accessibilityRole={isButton ? 'none' : 'button'}
          onPress={start}
        >
          <View style={styles.avatarRing}>
            <MessageAvatar source={avatar} style={styles.avatar} />
          </View>
          {isButton ? (
            <KivButton
              type={BUTTON_TYPE.OUTLINE}
              fullRounded={false}
              color={dynamicColors.azureRadiance}
              style={styles.planButton}
              onPress={start}
            >
              {text}
            </KivButton>
          ) : (
            <View style={styles.box}>
              <KivText type={TEXT_TYPE.TIPS_1} color={dynamicColors.gray} numberOfLines={1}>
                {text}
              </KivText>
            </View>
          )}
        </ButtonPreventDoubleClick>
        {pictures && <PictureButton {...pictures} />}
      </View>
      <CreatePostProgress />
    </View>
  );
});
