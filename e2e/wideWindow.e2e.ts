/*
 * Checks on a window 1280 wide that the app stays in a column 600 wide in the middle. One test
 * starts the app with the README's command and walks through the first screens and tabs; the other
 * opens a sheet and closes it from outside. Both rely on findOutsideColumn, which returns the
 * texts of offending controls, so an empty list means success and a failure names the culprits.
 */
import { spawn } from "node:child_process";
import { type AddressInfo, createServer } from "node:net";
import type { Page } from "playwright-core";
import { projectRoot } from "../tools/lib/project";
import { openApp } from "./helpers/harness";

const laptop = { width: 1280, height: 800 };
const GREATEST_WIDTH = 600;
const TIME_TO_OPEN = 600;

/** Whatever can be pressed or filled in beside the column in the middle. */
const findOutsideColumn = (page: Page) =>
  page.evaluate((width) => {
    // With a window of 1280 this is (1280 - 600) / 2 = 340, so the column reaches from 340 to 940.
    const edge = (innerWidth - width) / 2;
    return [...document.querySelectorAll("button, a, input, [role=button], [role=tab]")]
      .filter((control) => {
        const { left, right, top, height } = control.getBoundingClientRect();
        // Asks what really lies at that point, at half the control's height, so a covered control
        // doesn't count. The points tested are 339 and 940, the first outside the column. Outside
        // the window the answer is null, and contains(null) is false.
        const isAt = (x: number) =>
          control.contains(document.elementFromPoint(x, top + height / 2));
        return (
          (left < edge && isAt(edge - 1)) || (right > innerWidth - edge && isAt(innerWidth - edge))
        );
      })
      .map((control) => control.textContent);
  }, GREATEST_WIDTH);

const findFreePort = () =>
  new Promise<number>((resolve) => {
    // Port 0 lets the system pick a free one. The server is closed before the number is handed
    // out, so that the command can take the port.
    const server = createServer().listen(0, () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => resolve(port));
    });
  });

/** The first command of the README, as typed into a terminal. */
const runFirstCommand = async () => {
  const port = await findFreePort();
  const command = spawn("npm", ["start"], {
    cwd: projectRoot,
    env: { ...process.env, PORT: String(port) },
    detached: true,
  });
  // npm starts further processes. Being detached, it leads a process group of its own, and the
  // negative number sends the signal to that whole group.
  const end = () => process.kill(-(command.pid as number), "SIGTERM");
  let output = "";
  const address = new Promise<string>((resolve, reject) => {
    command.stdout.on("data", (text) => {
      // Output is gathered because a chunk may end in the middle of a line.
      output += text;
      const ready = output.match(/ready at (\S+)/)?.[1];
      if (ready) resolve(ready);
    });
    // A command that ends before it is ready fails the test with its output. After the address is
    // known, this rejection has no effect.
    command.on("exit", () => reject(new Error(output)));
  });
  return { address: await address, end };
};

const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name }).first().click();

test("whoever follows the README on a laptop finds the app in a column in the middle", async () => {
  const { address, end } = await runFirstCommand();
  try {
    const { page } = await openApp({ path: address, isFirstStart: true, size: laptop });
    for (const name of ["Accept", "Enable notifications"]) {
      await page.getByRole("button", { name }).waitFor();
      expect(await findOutsideColumn(page)).toEqual([]);
      await press(page, name);
    }
    for (const name of ["Travel", "Book", "Inbox", "More"]) {
      await page.getByRole("tab", { name }).click();
      await page.getByRole("heading", { name }).first().waitFor();
      expect(await findOutsideColumn(page)).toEqual([]);
    }
  } finally {
    end();
  }
});

test("a sheet keeps to the column, and pressing anywhere beside it closes it", async () => {
  const { page } = await openApp({ size: laptop });
  await page.getByRole("tab", { name: "Book" }).click();
  await press(page, "1 passenger");
  const sheet = page.getByRole("dialog");
  await sheet.getByText("Adults", { exact: true }).waitFor();
  expect(await findOutsideColumn(page)).toEqual([]);

  await page.waitForTimeout(TIME_TO_OPEN);
  // The point (100, 700) lies left of the column, which starts at 340.
  await page.mouse.click(100, laptop.height - 100);
  await sheet.waitFor({ state: "detached" });
});
