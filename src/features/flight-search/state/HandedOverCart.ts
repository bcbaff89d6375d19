import { type Fitting, filledText, recordOf } from "@/common/schemas";

/** A cart that may be paid unseen. After its departure the service clears it away, paid or not. */
export const readHandedOverCart = recordOf({ id: filledText, departureDay: filledText });
export type HandedOverCart = Fitting<typeof readHandedOverCart>;
