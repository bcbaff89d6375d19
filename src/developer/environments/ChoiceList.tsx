/*
 * Draws a list of string values in which the chosen one is ticked, and reports the pressed value
 * to its owner. It keeps no choice of its own, so the tick moves when the owner passes a new one.
 */
import { FlatList } from "react-native";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { Separator } from "@/ui/components/Separator";

interface ChoiceListProps<Value> {
  /**
   * The values are also the list keys, so they must differ.
   */
  values: readonly Value[];
  chosen: Value | undefined;
  onChoose: (value: Value) => void;
  getTitle?: (value: Value) => string;
}

/** One row for each value, with a tick behind the chosen one. */
export const ChoiceList = <Value extends string>({
  values,
  chosen,
  onChoose,
  getTitle = String,
}: ChoiceListProps<Value>) => (
  <FlatList
    data={values}
    keyExtractor={String}
    renderItem={({ item }) => (
      <ListItemComponent
        title={getTitle(item)}
        isChecked={item === chosen}
        endIcon="Tick2"
        hideEndIcon={item !== chosen}
        onPress={() => onChoose(item)}
      />
    )}
    ItemSeparatorComponent={Separator}
  />
);
