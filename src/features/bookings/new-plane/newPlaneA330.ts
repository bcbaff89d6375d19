/*
 * Holds the content of the page about the A330 as plain route parameters.
 */
import { URL_IMAGE } from "@/common/constants";
import type { NewPlaneModalParams } from "./NewPlaneModalParams";

/**
 * Each cabin yields a front and a side picture, so a name added here needs both files on the image
 * server.
 */
const cabins = ["economy", "premium", "business"];

export const newPlaneA330: NewPlaneModalParams = {
  headline: "new_plane_headline_A330",
  subHeadline: "new_plane_subHeadline_A330",
  preInfo: "new_plane_pre_info_A330",
  infos: [
    "new_plane_info1_A330",
    "new_plane_info2_A330",
    "new_plane_info3_A330",
    "new_plane_info4_A330",
    "new_plane_info5_A330",
  ],
  button: "new_plane_modal_button_A330",
  images: cabins.flatMap((cabin) => [
    `${URL_IMAGE}cabin-${cabin}-front.jpg`,
    `${URL_IMAGE}cabin-${cabin}-side.jpg`,
  ]),
};
