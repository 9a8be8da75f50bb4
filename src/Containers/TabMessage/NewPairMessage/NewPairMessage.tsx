import { ActivityIndicator, View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import { UserPicker } from '../components/UserPicker';
import { UserRow } from '../components/UserRow';
import { useUserPicker } from '../components/useUserPicker';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { useNewPairMessageLogic } from './NewPairMessage.logic';
import { useStyles } from './NewPairMessage.styles';

/** Whom to write to. */
export const NewPairMessage = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { selectedUserId, handlers } = useNewPairMessageLogic(props);
  const { pages, keyword, ON_CHANGE_TEXT_SEARCH } = useUserPicker();
  return (
    <UserPicker
      title={t('common.new.message')}
      pages={pages}
      keyword={keyword}
      onChangeKeyword={ON_CHANGE_TEXT_SEARCH}
      autoFocus
      renderUser={({ id, name, avatar }) => (
        <UserRow name={name} avatar={avatar} onPress={() => handlers.ON_PRESS_ITEM(id)}>
          {id === selectedUserId && <ActivityIndicator color={dynamicColors.azureRadiance} />}
        </UserRow>
      )}
    >
      <Row style={styles.createGroup} onPress={handlers.ON_NAVIGATE_TO_CREATE_GROUP}>
        <View style={styles.disc}>
          <KivIcon name="group" size={Size.width18} color={Colors.white} />
        </View>
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.label}>
          {t('messenger.create.group.label')}
        </KivText>
        <KivIcon name="next" size={Size.width14} color={dynamicColors.azureRadiance} />
      </Row>
    </UserPicker>
  );
});
