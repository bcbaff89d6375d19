import { File, Paths } from "expo-file-system";
import { selectByPlatform } from "./platform";

/** The app's own folder, whose files stay until the app is removed. */
interface DocumentFolder {
  path: string;
  hasFile(path: string): Promise<boolean>;
  /** Leaves the file there whole or not at all. */
  download(url: string, path: string): Promise<void>;
  /** The address under which a picture shows the file. */
  getSource(path: string): Promise<string>;
}

const SCHEME = "file://";

export const getFSPrefix = (): string => selectByPlatform({ ios: "", android: "file:///" });

const toFile = (path: string) => new File(SCHEME + path);

export const documentFolder: DocumentFolder = {
  path: Paths.document.uri.slice(SCHEME.length).replace(/\/$/, ""),
  hasFile: async (path) => toFile(path).exists,
  download: async (url, path) => {
    const partialFile = toFile(`${path}.part`);
    try {
      await File.downloadFileAsync(url, partialFile, { idempotent: true });
      await partialFile.move(toFile(path), { overwrite: true });
    } catch (error) {
      if (partialFile.exists) partialFile.delete();
      throw error;
    }
  },
  getSource: async (path) => getFSPrefix() + path,
};
