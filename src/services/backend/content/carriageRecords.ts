/*
 * Describes the content system's records on tariffs, cabins, sales zones and carriage classes.
 * Smaller records stand above the larger ones that contain them, because each schema is built as
 * the module loads and needs its parts by then.
 */
import { z } from "zod";

import { listOf, text } from "./optionalValues";

/** A sellable product: a tariff or a cabin. `apiKey` is its id in the booking services. */
export const Skarvo_Cms_Features_Blocks_CompartmentItems_Models_ApiProductInformation =
  z.looseObject({ name: text, cmsKey: text, apiKey: text });

/**
 * One list shape shared by tariffs, compartments and product details, so a change here reaches
 * both records that use it.
 */
const products = listOf(Skarvo_Cms_Features_Blocks_CompartmentItems_Models_ApiProductInformation);

export const Skarvo_Cms_Features_Blocks_CompartmentItems_Models_AvailableTariffsModel =
  z.looseObject({ tariffs: products, compartments: products });

/**
 * Unlike the other fields here, both codes are required and can't be empty. Their length isn't
 * checked further, so "ABCD" would pass too.
 */
export const Skarvo_Cms_Features_Blocks_CompartmentItems_Models_HaulIataCodes = z.looseObject({
  originIataCode: z.string().min(1),
  destinationIataCode: z.string().min(1),
});

/**
 * Here compartmentTariffs holds plain strings, whereas in the carriage class below the same name
 * holds whole records.
 */
export const Skarvo_Cms_Features_Blocks_CompartmentItems_Models_ZoneInformation = z.looseObject({
  name: text,
  cmsKey: text,
  hauls: listOf(Skarvo_Cms_Features_Blocks_CompartmentItems_Models_HaulIataCodes),
  compartmentTariffs: listOf(z.string()),
});

export const Skarvo_Cms_Features_Blocks_CompartmentItems_Models_CompartmentTariffInformation =
  z.looseObject({ name: text, cmsKey: text, compartmentKey: text, tariffKey: text });

export const Skarvo_Cms_Features_Blocks_CompartmentItems_Models_CarriageClassInformation =
  z.looseObject({
    name: text,
    cmsKey: text,
    compartmentTariffs: listOf(
      Skarvo_Cms_Features_Blocks_CompartmentItems_Models_CompartmentTariffInformation,
    ),
  });

export const Skarvo_Cms_Features_Blocks_CompartmentItems_Models_ZoneInformationList = z.looseObject(
  {
    zones: listOf(Skarvo_Cms_Features_Blocks_CompartmentItems_Models_ZoneInformation),
    carriageClasses: listOf(
      Skarvo_Cms_Features_Blocks_CompartmentItems_Models_CarriageClassInformation,
    ),
    compartments: products,
    tariffs: products,
    productDetails: products,
  },
);
