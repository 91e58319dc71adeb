/*
 * Lists the pages of a route table as buttons and leaves the way of opening them to the caller's
 * `open`.
 */
import { Button, Dimens } from 'dovra-design';
import { ScrollView, StyleSheet } from 'react-native';
import { FocusPageContainer } from '@/component/page';
import type { ScreenTable } from './routeTable';

/**
 * The order of `routes` matters, as the first entry is dropped by its position and not by its
 * name.
 */
interface RouteListProps {
  title: string;
  /** Its first entry is the list itself. */
  routes: ScreenTable;
  /**
   * Gets the key from the table, even where the button shows the route's `name` instead.
   */
  open: (routeName: string) => void;
}

/** For developers: opens any page of a bundle by hand. */
export const RouteList = ({ title, routes, open }: RouteListProps) => (
  <FocusPageContainer title={title}>
    <ScrollView contentContainerStyle={styles.list}>
      {Object.entries(routes)
        .slice(1)
        .map(([routeName, { name = routeName }]) => (
          <Button key={routeName} type="second" onPress={() => open(routeName)} style={styles.button}>
            {name}
          </Button>
        ))}
    </ScrollView>
  </FocusPageContainer>
);

const styles = StyleSheet.create({
  list: { alignItems: 'center', paddingVertical: Dimens.p20, gap: Dimens.p4 },
  button: { width: Dimens.fill_width - Dimens.p40, height: Dimens.p100 },
});
