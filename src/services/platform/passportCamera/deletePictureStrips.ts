import { Directory, Paths } from "expo-file-system";
import { logError } from "../logging";

/**
 * While a passport is read, strips of its picture are written to this folder of the cache. An app that is
 * closed meanwhile leaves them there.
 */
export const deletePictureStrips = (): void => {
  try {
    const folder = new Directory(Paths.cache, "ImageManipulator");
    if (folder.exists) folder.delete();
  } catch (error) {
    logError({ functionName: "deletePictureStrips", error });
  }
};
