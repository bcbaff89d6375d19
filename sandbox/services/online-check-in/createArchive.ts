import { crc32 } from "node:zlib";

const VERSION = 20;
const NAMES_IN_UTF8 = 0x0800;
/** The first day that the format can tell. */
const FIRST_DAY = 0x21;

/** Writes numbers with the lowest byte first, each in as many bytes as it is given. */
const pack = (...fields: [value: number, bytes: number][]) =>
  Buffer.concat(
    fields.map(([value, bytes]) => {
      const buffer = Buffer.alloc(bytes);
      buffer.writeUIntLE(value, 0, bytes);
      return buffer;
    }),
  );

/** A ZIP archive of a few small files, which lie in it as they are. */
export const createArchive = (files: Record<string, Buffer>) => {
  const entries: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const [path, content] of Object.entries(files)) {
    const name = Buffer.from(path);
    const facts = pack(
      [VERSION, 2],
      [NAMES_IN_UTF8, 2],
      [0, 2],
      [0, 2],
      [FIRST_DAY, 2],
      [crc32(content), 4],
      [content.length, 4],
      [content.length, 4],
      [name.length, 2],
      [0, 2],
    );
    const entry = Buffer.concat([Buffer.from("PK\x03\x04"), facts, name, content]);
    const place = pack([0, 2], [0, 2], [0, 2], [0, 4], [offset, 4]);
    directory.push(Buffer.from("PK\x01\x02"), pack([VERSION, 2]), facts, place, name);
    entries.push(entry);
    offset += entry.length;
  }
  const list = Buffer.concat(directory);
  const end = pack(
    [0, 2],
    [0, 2],
    [entries.length, 2],
    [entries.length, 2],
    [list.length, 4],
    [offset, 4],
    [0, 2],
  );
  return Buffer.concat([...entries, list, Buffer.from("PK\x05\x06"), end]);
};
