/*
 * Holds the fixed content of the dangerous goods list: sections in the order of display, each with
 * its items in theirs. DangerousGoodsList looks up the pictures and translates the keys, so no
 * finished text stands here.
 */
import type { DangerousGoodsPictureName } from "@/images/dangerousGoodsPictures";

interface DangerousGood {
  /**
   * Has to match a key of the picture collection letter for letter, since the list uses it for the
   * lookup; the type rejects other names.
   */
  icon: DangerousGoodsPictureName;
  /**
   * Serves as the React key of the item as well, so it must not occur twice in one section.
   */
  tKey: string;
}

interface DangerousGoodsSection {
  /**
   * Also the React key of the section, so each header may occur only once.
   */
  sectionHeader: string;
  /**
   * The length is what screen readers announce as the total, and the order gives each item its
   * number: the first section has ten items, with the gas cylinders as number 4. Adding or moving
   * items there changes what goods.test.tsx expects.
   */
  dangerousGoods: readonly DangerousGood[];
}

/** What may not fly, or only in some places. The text keys lie below "dangerous_and_prohibited_goods". */
export const dangerousGoodsSections: readonly DangerousGoodsSection[] = [
  {
    sectionHeader: "prohibited_in_carry_on_section_title",
    dangerousGoods: [
      { icon: "explosives_incendiary-substances_fireworks", tKey: "explosives_item_text" },
      { icon: "flammale-liquids", tKey: "flammable_liquids_item_text" },
      { icon: "paint_corrosive-substances", tKey: "paint_item_text" },
      { icon: "gas-cylinders_camping-gas", tKey: "gas_item_text" },
      { icon: "poisons_household-chemicals", tKey: "poisons_item_text" },
      { icon: "radioactive-substances", tKey: "radioactive_item_text" },
      { icon: "defense-devices_sprays", tKey: "defence_devices_item_text" },
      { icon: "self-balancing-devices", tKey: "self_balancing_devices_item_text" },
      { icon: "e-bikes", tKey: "ebikes_item_text" },
      { icon: "battery-powered-devices", tKey: "battery_powered_item_text" },
    ],
  },
  {
    sectionHeader: "only_allowed_in_checked_baggage_section_title",
    dangerousGoods: [
      { icon: "firearms_ammunition", tKey: "firearms_item_text" },
      { icon: "sharp-pointy-objects", tKey: "sharp_objects_item_text" },
      { icon: "blunt-instruments", tKey: "blunt_instruments_item_text" },
      { icon: "workmen-tools", tKey: "workmens_tools_item_text" },
      { icon: "liquids-aerosols_gels_o100", tKey: "liquids_greater_item_text" },
      { icon: "powder", tKey: "usa_powder_item_text" },
    ],
  },
  {
    sectionHeader: "only_allowed_in_carry_on_baggage_section_title",
    dangerousGoods: [
      { icon: "spare-batteries", tKey: "spare_batteries_item_text" },
      { icon: "e-cigarettes_personal-vaporizers", tKey: "ecigarettes_item_text" },
      { icon: "liquids-aerosols_u100", tKey: "liquids_under_item_text" },
    ],
  },
  {
    sectionHeader: "only_allowed_on_ones_person_section_title",
    dangerousGoods: [{ icon: "lighter_box-matches", tKey: "lighter_item_text" }],
  },
];
