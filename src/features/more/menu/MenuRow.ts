import type { AnyIconName } from "@/ui/components/Icon";

export interface MenuRow {
  /** Doubles as the row's test identifier. */
  key: string;
  title: string;
  icon: AnyIconName;
  endIcon?: AnyIconName;
  onPress: () => void;
}
