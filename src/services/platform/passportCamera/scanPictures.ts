import { logError } from "../logging";
import type { GreyPicture } from "./reader/GreyPicture";
import { readPassport } from "./reader/readPassport";
import { runInPieces } from "./runInPieces";
import type { ScannedPassport } from "./ScannedPassport";

const PAUSE_IN_MILLISECONDS = 100;
const MOST_FAILURES_IN_A_ROW = 10;

interface Scan {
  takePicture: () => Promise<GreyPicture>;
  onRead: (passport: ScannedPassport) => void;
  onFailure: () => void;
}

/**
 * Takes pictures until two in a row say the same: names have no check digits. A picture may fail, as
 * while the camera still warms up. The returned function ends the scan.
 */
export const scanPictures = ({ takePicture, onRead, onFailure }: Scan): (() => void) => {
  let isStopped = false;
  let lastText = "";
  let failures = 0;

  const scanOnce = async () => {
    const work = readPassport(await takePicture());
    const passport = await runInPieces(work, () => !isStopped);
    failures = 0;
    const text = passport ? JSON.stringify(passport) : "";
    if (!isStopped && passport && text === lastText) {
      isStopped = true;
      onRead(passport);
    }
    lastText = text;
  };

  const giveUpAfterMany = (error: unknown) => {
    failures += 1;
    if (isStopped || failures < MOST_FAILURES_IN_A_ROW) return;
    isStopped = true;
    logError({ functionName: "scanPictures", error });
    onFailure();
  };

  const scan = async () => {
    while (!isStopped) {
      await scanOnce().catch(giveUpAfterMany);
      await new Promise((resolve) => setTimeout(resolve, PAUSE_IN_MILLISECONDS));
    }
  };
  void scan();

  return () => {
    isStopped = true;
  };
};
