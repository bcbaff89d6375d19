/** Apart from the other built-in pictures, so that nobody loads them before the step that shows them. */
export const dangerousGoodsPictures = {
  "battery-powered-devices": require("./dangerous-goods/battery-powered-devices.png") as number,
  "blunt-instruments": require("./dangerous-goods/blunt-instruments.png") as number,
  "defense-devices_sprays": require("./dangerous-goods/defense-devices_sprays.png") as number,
  "e-bikes": require("./dangerous-goods/e-bikes.png") as number,
  "e-cigarettes_personal-vaporizers":
    require("./dangerous-goods/e-cigarettes_personal-vaporizers.png") as number,
  "explosives_incendiary-substances_fireworks":
    require("./dangerous-goods/explosives_incendiary-substances_fireworks.png") as number,
  firearms_ammunition: require("./dangerous-goods/firearms_ammunition.png") as number,
  "flammale-liquids": require("./dangerous-goods/flammale-liquids.png") as number,
  "gas-cylinders_camping-gas": require("./dangerous-goods/gas-cylinders_camping-gas.png") as number,
  "lighter_box-matches": require("./dangerous-goods/lighter_box-matches.png") as number,
  "liquids-aerosols_gels_o100":
    require("./dangerous-goods/liquids-aerosols_gels_o100.png") as number,
  "liquids-aerosols_u100": require("./dangerous-goods/liquids-aerosols_u100.png") as number,
  "paint_corrosive-substances":
    require("./dangerous-goods/paint_corrosive-substances.png") as number,
  "poisons_household-chemicals":
    require("./dangerous-goods/poisons_household-chemicals.png") as number,
  powder: require("./dangerous-goods/powder.png") as number,
  "radioactive-substances": require("./dangerous-goods/radioactive-substances.png") as number,
  "self-balancing-devices": require("./dangerous-goods/self-balancing-devices.png") as number,
  "sharp-pointy-objects": require("./dangerous-goods/sharp-pointy-objects.png") as number,
  "spare-batteries": require("./dangerous-goods/spare-batteries.png") as number,
  "workmen-tools": require("./dangerous-goods/workmen-tools.png") as number,
};

/**
 * The names are taken from the table's own keys, so a new picture needs just its row, and renaming
 * a key makes code that spells out the old name fail to compile. That check covers names written
 * in the code: one that arrives as a plain string at run time must be looked for in the table
 * first, as a missing key gives undefined instead of a picture. Keys must match the names asked
 * for letter by letter, including their mix of hyphens and underscores. Each path is a literal
 * because the bundler resolves require calls while building.
 */
export type DangerousGoodsPictureName = keyof typeof dangerousGoodsPictures;
