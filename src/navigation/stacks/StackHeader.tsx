/*
 * Draws the header of a stack's page from two sources: the fixed entry in the route table and the
 * parameters of the open page. A page can thus change its title or background, or bring up a
 * header marked `onlyWhenAsked`, by setting its own parameters.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { Header } from '@/components/Header';
import { RefreshedPage } from '@/components/RefreshControl';
import { t } from '@/foundation/i18n';
import type { HeaderParams, Navigation } from '@/foundation/routes';
import { COLORS } from '@/foundation/theme';
import { isHeaderShown, type RouteHeader } from './StackRoute';

interface StackHeaderProps extends NativeStackHeaderProps {
  header: RouteHeader;
  page: string;
}

export function StackHeader({ header, page, route, navigation }: StackHeaderProps) {
  // A page opened without parameters has `params` undefined, hence the empty object.
  const { headerTitle, isWhite }: HeaderParams = route.params ?? {};
  if (!isHeaderShown(header, route.params)) return null;
  // `title` is a key that needs translating and `floating` concerns the wrapper, so both are taken
  // out before the rest goes to `Header`.
  const { title, floating, ...look } = header;
  return (
    <View style={!floating && { backgroundColor: isWhite ? COLORS.WHITE : page }}>
      <RefreshedPage value={route.key}>
        <Header
          {...look}
          title={headerTitle || (title ? t(title) : '')}
          navigation={navigation as Navigation}
        />
      </RefreshedPage>
    </View>
  );
}
