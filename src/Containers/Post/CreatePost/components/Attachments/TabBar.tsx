import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { POST_TYPE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size } from '@/Themes';

import { useStyles } from './styles';

type TabBarProps = {
  onImage: () => void;
  onTagUser: () => void;
  onTagLocation: () => void;
  postType?: POST_TYPE;
  /** For kinds of posts that take a text and people only. */
  isShowOnlyInput: boolean;
};

/** What can be added to a post. */
export const TabBar = withMemo((props: TabBarProps) => {
  const { postType, isShowOnlyInput } = props;
  const { styles, dynamicColors } = useStyles();
  const { lima, azureRadiance, crimson } = dynamicColors;
  const tool = (icon: string, color: string, label: string, onPress: () => void) => (
    <ButtonPreventDoubleClick ignoreHitSlop style={styles.tool} accessibilityLabel={label} onPress={onPress}>
      <KivIcon name={icon} size={Size.width24} color={color} />
    </ButtonPreventDoubleClick>
  );
  return (
    <View style={styles.bar}>
      {!isShowOnlyInput && tool('picture', lima, t('create.post.add.image.video'), props.onImage)}
      {tool('tag', azureRadiance, t('common.tag.user'), props.onTagUser)}
      {!isShowOnlyInput &&
        postType !== POST_TYPE.REVIEW &&
        tool('pin', crimson, t('common.check.in'), props.onTagLocation)}
    </View>
  );
});
