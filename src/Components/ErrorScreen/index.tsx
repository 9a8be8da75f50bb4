import { useState } from 'react';
import { Image, Pressable, ScrollView, Text, View } from 'react-native';

import { ENV_PRO } from '@/Config/environment';
import { t } from '@/Locales';
import { Images } from '@/Themes';

import { styles } from './styles';

type Props = { error: Error; componentStack: string; onRetry: () => void };

// Stands outside the store and must not lean on what may have failed: hence bare controls and light colours.
const Button = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.button} onPress={onPress}>
    <Text style={styles.buttonText} allowFontScaling={false}>
      {label}
    </Text>
  </Pressable>
);

const FriendlyScreen = ({ onRetry }: Props) => (
  <View style={styles.centred}>
    <Image source={Images.pita_empty} style={styles.picture} resizeMode="contain" />
    <Text style={styles.title} allowFontScaling={false}>
      {t('error.problems.occurred')}
    </Text>
    <Text style={styles.description} allowFontScaling={false}>
      {t('error.thank.you.for.trusting')}
    </Text>
    <Button label={t('common.start.again')} onPress={onRetry} />
  </View>
);

function DeveloperScreen({ error, componentStack, onRetry }: Props) {
  const [showFullError, setShowFullError] = useState(false);
  const toggle = () => setShowFullError(!showFullError);
  return (
    <ScrollView contentContainerStyle={styles.scroll}>
      <Text style={styles.title}>Oops!</Text>
      <Text style={styles.description}>There&apos;s an error</Text>
      <Text style={styles.error}>{`${error.name}: ${error.message}`}</Text>
      <Pressable style={styles.stack} onPress={toggle}>
        <Text>This error is located at:</Text>
        <Text numberOfLines={showFullError ? undefined : 15}>{componentStack}</Text>
      </Pressable>
      <Pressable onPress={toggle}>
        <Text style={styles.link}>{showFullError ? 'View less' : 'View more'}</Text>
      </Pressable>
      <Button label="Try again" onPress={onRetry} />
    </ScrollView>
  );
}

export const ErrorScreen = (props: Props) =>
  ENV_PRO ? <FriendlyScreen {...props} /> : <DeveloperScreen {...props} />;
