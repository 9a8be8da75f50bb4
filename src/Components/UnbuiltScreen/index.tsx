import { Text, View } from 'react-native';

import { useColors } from '@/HOOK/useColors';

type Props = { route: { name: string; params?: unknown } };

/** Holds the place of a screen that is still to be built, and shows what it was given. */
export function UnbuiltScreen({ route }: Props) {
  const colors = useColors();
  return (
    <View
      style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white }}
      accessibilityLabel={route.name}
    >
      <Text style={{ color: colors.black }}>{route.name}</Text>
      <Text style={{ color: colors.black }}>{JSON.stringify(route.params)}</Text>
    </View>
  );
}
