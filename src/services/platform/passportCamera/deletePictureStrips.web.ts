import type { deletePictureStrips as Contract } from "./deletePictureStrips";

/** Nothing is written to files here. */
export const deletePictureStrips: typeof Contract = () => {};
