import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { DraftUser } from '@/State/PostDraft';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

const SHOWN = 3;

type TagUserProps = { listUser: readonly DraftUser[] };

/** The people who are tagged in the post. */
export const TagUser = withMemo(({ listUser }: TagUserProps) => {
  const { styles, dynamicColors } = useStyles();
  const more = listUser.length - SHOWN;
  return (
    <View style={styles.people}>
      <KivText type={TEXT_TYPE.TAG}>{`${t('create.post.with')}: `}</KivText>
      <View style={styles.names}>
        {listUser.slice(0, SHOWN).map(({ id, name, avatar }) => (
          <View key={id} style={styles.person}>
            <KivImage
              source={avatar || Images.avatarDefault}
              fallback={Images.avatarDefault}
              style={styles.avatar}
            />
            <KivText
              type={TEXT_TYPE.TIPS_2}
              color={dynamicColors.azureRadiance}
              numberOfLines={1}
              style={styles.shrink}
            >
              {name}
            </KivText>
          </View>
        ))}
        {more > 0 && (
          <KivText type={TEXT_TYPE.TIPS_2}>
            {t('post.and')}
            <KivText
              type={TEXT_TYPE.TIPS_2}
              color={dynamicColors.azureRadiance}
            >{` ${more} ${t(more === 1 ? 'post.other.person' : 'post.other.people')}`}</KivText>
          </KivText>
        )}
      </View>
    </View>
  );
});
