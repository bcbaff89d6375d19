import type { ComponentType } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet } from "react-native";
import type { AnyIconName } from "@/ui/components/Icon";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { Separator } from "@/ui/components/Separator";
import type { PlainRouteName } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

interface RouteListProps {
  routes: readonly { name: PlainRouteName; icon?: AnyIconName }[];
  header?: ComponentType;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** A menu of screens, titled as these are. */
export const RouteList = ({ routes, header }: RouteListProps) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  return (
    <FlatList
      data={routes}
      keyExtractor={({ name }) => name}
      renderItem={({ item: { name, icon }, index }) => (
        <ListItemComponent
          title={t(`routes:${name}`)}
          icon={icon}
          index={index + 1}
          total={routes.length}
          onPress={() => navigate(name)}
        />
      )}
      ListHeaderComponent={header}
      ItemSeparatorComponent={Separator}
      style={styles.fill}
    />
  );
};
