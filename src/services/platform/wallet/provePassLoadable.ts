import { abortAfter } from "@/common/abortAfter";
import { REQUEST_TIMEOUT } from "@/common/constants";

/** How every ZIP archive begins, and a pass file is one. */
const ARCHIVE_START = [0x50, 0x4b];

/** Rejects when the address gives no pass file. A service may send a page about its trouble as a success. */
export const provePassLoadable = (url: string): Promise<void> =>
  abortAfter(REQUEST_TIMEOUT, async (signal) => {
    const response = await fetch(url, { cache: "no-store", signal });
    if (!response.ok) throw new Error(`The pass file answered ${response.status}`);
    const file = new Uint8Array(await response.arrayBuffer());
    if (ARCHIVE_START.some((byte, index) => file[index] !== byte)) {
      throw new Error("The address gives no pass file");
    }
  });
