/*
 * Runs the benchmarks one after another against locally served builds and prints each figure, many
 * with a verdict. Most limits are relative: a small case is measured in the same run and
 * multiplied by a factor, so that they follow the speed of the machine; only the first download
 * has a fixed one. The browser measurements come first, and the Jest benchmarks follow once
 * browser and servers are closed.
 */
import { chromium } from "playwright-core";
import { startSandbox } from "../../sandbox";
import { nextBookingCode } from "../bench/makeBookings";
import { measureDayTap } from "../bench/measureDayTap";
import { measureDetail } from "../bench/measureDetail";
import { measureFlights } from "../bench/measureFlights";
import { measureInbox } from "../bench/measureInbox";
import { measurePasses } from "../bench/measurePasses";
import { compareStarts, LARGEST_FIRST_DOWNLOAD, type Start } from "../bench/measureStart";
import { storeBookings } from "../bench/storeBookings";
import { type BrowserBuild, ensureBrowserBuild } from "../lib/browserBuild";
import { ensureChromium } from "../lib/chromium";
import { runQuietly } from "../lib/project";

/** How much longer than the empty page the start with stored bookings may take. */
const START_FACTOR = 1.3;
/**
 * Applies to `MANY_BOOKINGS`: if the empty page needs 400 ms, the start may take 600 ms.
 */
const START_FACTOR_AMONG_MANY = 1.5;
const FEW_BOOKINGS = 50;
const MANY_BOOKINGS = 500;
/** How much longer a booking's details may take to open among many. */
const DETAIL_FACTOR = 1.5;
/** How much longer nine boarding passes may take to show than one. */
const PASSES_FACTOR = 3;
/** All that the flight search offers. */
const MONTHS = 24;
/** How much longer a tap on a travel day may take in the whole calendar than in two months. */
const DAY_TAP_FACTOR = 1.5;
/** How much longer many flights may take to show than few, and a choice with searches stored. */
const FLIGHTS_FACTOR = 1.5;

/**
 * The small inbox is the baseline for the large one: 80 ms with 10 messages allow 120 ms with 500.
 */
const FEW_MESSAGES = 10;
const MANY_MESSAGES = 500;
/** How much longer the inbox may take to open with many messages. */
const INBOX_FACTOR = 1.5;

const report = (label: string, value: string, verdict = "") =>
  console.log(`${label.padEnd(46)} ${value.padStart(10)}  ${verdict}`);

/**
 * Only words the result. A value over its limit neither stops the run nor changes the exit code.
 */
const judge = (isWithin: boolean, limit: string) =>
  `${isWithin ? "ok" : "TOO MUCH"} (limit ${limit})`;

const serve = async (build: BrowserBuild) =>
  startSandbox({ staticFolder: await ensureBrowserBuild(build) });

const bench = async () => {
  // The awaits in the array run in order, so the second build is not requested before the first is
  // being served.
  const [emptyPage, app] = [await serve("empty-page"), await serve("live")];
  const browser = await chromium.launch({ executablePath: ensureChromium() });

  // The awaited text is the code of the first booking made, whatever their number, so both starts
  // wait for the same journey.
  const startWith = (bookings: number) => ({
    address: app.address,
    prepare: storeBookings(bookings),
    awaitedText: nextBookingCode,
  });
  // All four go into one call because the situations take turns there; measured separately, the
  // empty page might meet a quieter machine than the starts it is compared with.
  const starts = await compareStarts(browser, {
    empty: emptyPage,
    first: app,
    withFew: startWith(FEW_BOOKINGS),
    withMany: startWith(MANY_BOOKINGS),
  });
  report("empty page: download", `${Math.round(starts.empty.compressedBytes / 1000)} kB`);
  report("empty page: first text", `${Math.round(starts.empty.milliseconds)} ms`);
  report("empty page: processor time", `${Math.round(starts.empty.processorMilliseconds)} ms`);
  report(
    "app: first download",
    `${Math.round(starts.first.compressedBytes / 1000)} kB`,
    judge(
      starts.first.compressedBytes <= LARGEST_FIRST_DOWNLOAD,
      `${LARGEST_FIRST_DOWNLOAD / 1000} kB`,
    ),
  );
  report("app: first text, nothing stored", `${Math.round(starts.first.milliseconds)} ms`);

  // Both times are held against the same measure of the empty page. With a factor of 1.3 and 400
  // ms there, 500 ms is ok and 530 ms is too much.
  const reportStart = (bookings: number, start: Start, factor: number) => {
    const compare = (label: string, measure: "milliseconds" | "processorMilliseconds") =>
      report(
        label,
        `${Math.round(start[measure])} ms`,
        judge(start[measure] <= starts.empty[measure] * factor, `${factor} × empty page`),
      );
    compare(`app: next journey of ${bookings} stored bookings`, "milliseconds");
    compare(`app: processor time with ${bookings} bookings`, "processorMilliseconds");
  };
  reportStart(FEW_BOOKINGS, starts.withFew, START_FACTOR);
  reportStart(MANY_BOOKINGS, starts.withMany, START_FACTOR_AMONG_MANY);

  // The same visit with a single booking gives the baseline, so the factor shows what the other
  // 499 add.
  const alone = await measureDetail(browser, app.address, 1);
  const amongMany = await measureDetail(browser, app.address, MANY_BOOKINGS);
  report("app: opening the only booking", `${Math.round(alone)} ms`);
  report(
    `app: opening one of ${MANY_BOOKINGS} bookings`,
    `${Math.round(amongMany)} ms`,
    judge(amongMany <= alone * DETAIL_FACTOR, `${DETAIL_FACTOR} × the only one`),
  );

  const onePass = await measurePasses(browser, app.address, 1);
  report("app: opening one boarding pass", `${Math.round(onePass)} ms`);
  // Nine times the passes may take three times as long: 200 ms for one allow 600 ms for nine.
  const ninePasses = await measurePasses(browser, app.address, 9);
  report(
    "app: opening nine boarding passes",
    `${Math.round(ninePasses)} ms`,
    judge(ninePasses <= onePass * PASSES_FACTOR, `${PASSES_FACTOR} × one pass`),
  );

  const fewMessages = await measureInbox(browser, app.address, FEW_MESSAGES);
  report(`app: opening an inbox of ${FEW_MESSAGES}`, `${Math.round(fewMessages)} ms`);
  const manyMessages = await measureInbox(browser, app.address, MANY_MESSAGES);
  report(
    `app: opening an inbox of ${MANY_MESSAGES}`,
    `${Math.round(manyMessages)} ms`,
    judge(manyMessages <= fewMessages * INBOX_FACTOR, `${INBOX_FACTOR} × ${FEW_MESSAGES} messages`),
  );

  // Baseline for both comparisons below: `few.list` for more flights, `few.choice` for stored
  // searches. Each of the later calls changes just one of the two numbers, and only the time that
  // belongs to it is used.
  const few = await measureFlights(browser, app.address, { flights: 6, searches: 0 });
  report("app: first cards of 6 flights", `${Math.round(few.list)} ms`);
  const { list } = await measureFlights(browser, app.address, { flights: 60, searches: 0 });
  report(
    "app: first cards of 60 flights",
    `${Math.round(list)} ms`,
    judge(list <= few.list * FLIGHTS_FACTOR, `${FLIGHTS_FACTOR} × 6 flights`),
  );
  report("app: choosing a flight, no search stored", `${Math.round(few.choice)} ms`);
  const { choice } = await measureFlights(browser, app.address, { flights: 6, searches: 10 });
  report(
    "app: choosing a flight, 10 searches stored",
    `${Math.round(choice)} ms`,
    judge(choice <= few.choice * FLIGHTS_FACTOR, `${FLIGHTS_FACTOR} × without them`),
  );

  // The days are tapped on the component page, which has a server of its own; the browser stays
  // the same.
  const components = await serve("component-page");
  const amongFewDays = await measureDayTap(browser, components.address, 2);
  report("app: a tap on a day in 2 months", `${Math.round(amongFewDays)} ms`);
  const amongAllDays = await measureDayTap(browser, components.address, MONTHS);
  report(
    `app: a tap on a day in ${MONTHS} months`,
    `${Math.round(amongAllDays)} ms`,
    judge(amongAllDays <= amongFewDays * DAY_TAP_FACTOR, `${DAY_TAP_FACTOR} × 2 months`),
  );

  // Closed before Jest starts, so that browser and servers don't take processor time from its
  // measurements.
  await Promise.all([browser.close(), emptyPage.close(), app.close(), components.close()]);

  // The output is printed whether or not the tests pass. Setting `exitCode` instead of calling
  // `process.exit` lets pending output still be written.
  const { ok, output } = await runQuietly("jest", ["--config", "tools/bench/jest.config.js"]);
  console.log(output);
  if (!ok) process.exitCode = 1;
};

void bench();
