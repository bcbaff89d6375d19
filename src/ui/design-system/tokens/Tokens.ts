/*
 * Gives primitives names by their use, so that a component asks for a purpose and not for a shade.
 * The upper groups take the named neutral and functional colours; the group `color` takes the
 * numbered scales and adds states such as `hover` and `active`. The same purpose can therefore
 * have two sources: `background.info` is `functional.info1`, but `color.background.info` is
 * `functional3[0]`. `themes.ts` splits off `spacing` and puts the rest into both themes as their
 * colours, so a new group here becomes part of the type `Theme`.
 */
import { Primitives } from "./Primitives";

/**
 * Read once when the module loads. In the numbered scales used below, `functional0` serves the
 * default, inverted, subdued and disabled looks, `functional1` errors, `functional2` warnings,
 * `functional3` information and `functional4` success. Gaps and radii share one scale: `gapM` and
 * `radiusM` are both `spacing4`, so a change to that primitive moves both.
 */
const { color, spacing } = Primitives;

/** What colours and distances are for; each is one primitive. */
export const Tokens = {
  background: {
    info: color.functional.info1,
    inversePrimary: color.neutral.black,
    negative: color.functional.negative1,
    positive: color.functional.positive1,
    primary: color.neutral.white,
    secondary: color.neutral.grey3,
    tertiary: color.neutral.grey1,
    warning: color.functional.warning1,
  },
  border: {
    info: color.functional.info5,
    negative: color.functional.negative5,
    opaque: color.neutral.grey3,
    positiveStrong: color.functional.positive5,
    primary: color.neutral.black,
    tertiary: color.neutral.grey4,
    warningStrong: color.functional.warning5,
    neutral: color.neutral.grey2,
  },
  canvas: {
    primary: color.neutral.white,
  },
  content: {
    info: color.functional.info5,
    inversePrimary: color.neutral.white,
    negative: color.functional.negative5,
    positive: color.functional.positive5,
    primary: color.neutral.black,
    secondary: color.neutral.grey5,
    tertiary: color.neutral.grey4,
    warning: color.functional.warning5,
  },
  color: {
    background: {
      default: {
        active: color.functional0[100],
        default: color.functional0[0],
        hover: color.functional0[50],
      },
      disabled: color.functional0[300],
      error: color.functional1[0],
      fallback: color.brand5[50],
      info: color.functional3[0],
      infoStrong: color.functional3[500],
      inverted: {
        active: color.functional0[600],
        default: color.functional0[1000],
        hover: color.functional0[800],
      },
      subdued: color.functional0[400],
      success: color.functional4[0],
      successStrong: color.functional4[500],
      warning: color.functional2[0],
    },
    border: {
      default: {
        active: color.functional0[600],
        default: color.functional0[1000],
        hover: color.functional0[800],
      },
      disabled: color.functional0[300],
      error: color.functional1[500],
      focus: color.brand2[500],
      info: color.functional3[500],
      infoLight: color.functional3[100],
      inverted: color.functional0[0],
      light: color.functional0[200],
      subdued: color.functional0[400],
      success: color.functional4[500],
      successLight: color.functional4[100],
      warning: color.functional2[500],
      warningLight: color.functional2[100],
    },
    canvas: {
      default: color.brand5[0],
    },
    content: {
      brandPrimaryDecorative: color.brand1[500],
      brandSecondaryDecorative: color.brand2[500],
      brandTertiaryDecorative: color.brand3[500],
      default: {
        active: color.functional0[600],
        default: color.functional0[1000],
        hover: color.functional0[800],
      },
      disabled: color.functional0[300],
      error: color.functional1[500],
      info: color.functional3[500],
      inverted: {
        active: color.functional0[100],
        default: color.functional0[0],
        hover: color.functional0[50],
      },
      subdued: color.functional0[400],
      success: color.functional4[500],
      warning: color.functional2[500],
    },
  },
  spacing: {
    gapXxs: spacing.spacing1,
    gapXs: spacing.spacing2,
    gapS: spacing.spacing3,
    gapM: spacing.spacing4,
    gapL: spacing.spacing5,
    gapXl: spacing.spacing6,
    gapXxl: spacing.spacing7,
    radiusXxs: spacing.spacing1,
    radiusXs: spacing.spacing2,
    radiusS: spacing.spacing3,
    radiusM: spacing.spacing4,
    radiusL: spacing.spacing5,
  },
};

/**
 * The names of gaps and radii alike, such as `"gapM"` and `"radiusM"`. It follows the object, so
 * removing an entry there turns its uses by name into type errors.
 */
export type SpacingToken = keyof typeof Tokens.spacing;
