/*
 * Lists text keys with their names, family by family in the order given. Without a list it covers
 * all families; an empty list yields none.
 */
import { cmsKeyType } from "../../../src/services/backend/master-data/enumerations";
import type { CmsKey } from "../../../src/services/backend/master-data/records";
import { listTexts, type TextLanguage } from "../../texts";

const allFamilies = Object.values(cmsKeyType);

export const listCmsKeys = (
  language: TextLanguage,
  families: readonly cmsKeyType[] = allFamilies,
): CmsKey[] =>
  families.flatMap((family) =>
    listTexts(language, family).map(([id, name]) => ({
      name,
      cmsKeyType: family,
      cmsKey: `${family}/${id}`,
    })),
  );
