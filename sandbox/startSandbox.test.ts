/*
 * Runs sandboxes on real ports and talks to them over HTTP, to test what only a listening server
 * shows: compression, caching, raw paths, cut connections and streams. One temporary folder, made
 * before the first test, serves them all. Every sandbox that the start helper opens goes into a
 * shared list, which is closed and emptied after each test.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { request } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { brotliDecompressSync } from "node:zlib";
import { type RunningSandbox, startSandbox } from "./startSandbox";

/**
 * Thirty-two hexadecimal digits stand where a bundle has its hash; the first test expects such a
 * file to be cached for a year.
 */
const script = `_expo/static/js/web/index-${"0a".repeat(16)}.js`;
const running: RunningSandbox[] = [];
let folder: string;

beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), "sandbox-"));
  mkdirSync(join(folder, "app", "_expo/static/js/web"), { recursive: true });
  writeFileSync(join(folder, "app", "index.html"), "<title>App</title>");
  writeFileSync(join(folder, "app", ".sources"), "hidden");
  writeFileSync(join(folder, "app", script), "start();".repeat(100));
  // This file lies beside the served folder, not in it, so only a path that climbs out could reach
  // it.
  writeFileSync(join(folder, "secret.txt"), "secret");
});

afterEach(async () => {
  // Taking all entries out of the list at once keeps the next test from closing them again.
  await Promise.all(running.splice(0).map(({ close }) => close()));
});

afterAll(() => rmSync(folder, { recursive: true }));

const start = async () => {
  const sandbox = await startSandbox({ staticFolder: join(folder, "app") });
  running.push(sandbox);
  return sandbox.address;
};

/** Node's own client: it sends paths as they are and leaves compressed answers compressed. */
const call = (
  address: string,
  path: string,
  { method = "GET", body, ...headers }: Record<string, string> = {},
) =>
  new Promise<{ status?: number; headers: NodeJS.Dict<string | string[]>; content: Buffer }>(
    (resolve, reject) => {
      // Only the address is parsed as a URL. Parsed along with it, "/../secret.txt" would shrink
      // to "/secret.txt" before it was sent.
      const { hostname, port } = new URL(address);
      request({ hostname, port, path, method, headers }, (response) => {
        const chunks: Buffer[] = [];
        response.on("data", (chunk: Buffer) => chunks.push(chunk));
        response.on("end", () =>
          resolve({
            status: response.statusCode,
            headers: response.headers,
            content: Buffer.concat(chunks),
          }),
        );
      })
        .on("error", reject)
        .end(body);
    },
  );

it("serves the app's files compressed, long-lived ones for long, and its page for other addresses", async () => {
  const address = await start();

  const hashed = await call(address, `/${script}`, { "accept-encoding": "gzip, br" });
  expect(hashed.headers).toMatchObject({
    "content-encoding": "br",
    "content-type": "text/javascript; charset=utf-8",
    "cache-control": "public, max-age=31536000, immutable",
  });
  expect(brotliDecompressSync(hashed.content).toString()).toBe("start();".repeat(100));

  // The root, a query and a path without a file all get the same page, which must be revalidated
  // while the hashed script need not be.
  for (const path of ["/", "/?link=skarvo", "/travel"]) {
    const page = await call(address, path, { accept: "text/html,*/*" });
    expect(page.content.toString()).toBe("<title>App</title>");
    expect(page.headers["cache-control"]).toBe("no-cache");
  }
});

it.each([
  "/../secret.txt",
  "/%2e%2e%2fsecret.txt",
  "/..%5csecret.txt",
  "/.sources",
  "/%00",
  "/%ff",
])("doesn't give out %s", async (path) => {
  expect((await call(await start(), path)).status).toBe(404);
});

it("cuts connections to every service, but not to the app's files", async () => {
  const address = await start();
  // The fault names the root path, yet the app's page and the sandbox's own addresses have to go
  // on answering.
  const body = JSON.stringify([{ path: "/", drop: true }]);
  await call(address, "/sandbox/faults", { method: "PUT", body });

  await expect(call(address, "/remote-config")).rejects.toThrow();
  expect((await call(address, "/")).status).toBe(200);
  expect((await call(address, "/sandbox/trips")).status).toBe(200);
});

it("delivers push messages to a running app, also after a reset", async () => {
  const address = await start();
  const { hostname, port } = new URL(address);
  const received = new Promise<string>((resolve, reject) => {
    request({ hostname, port, path: "/push-stream" }, (stream) => {
      // The first chunk proves that the stream is open. Only then come the reset, the second
      // listener and the push, in this order, so that the next chunk can be nothing but the
      // message.
      stream.once("data", async () => {
        await call(address, "/sandbox/reset", { method: "POST" });
        stream.once("data", (chunk: Buffer) => {
          resolve(chunk.toString());
          stream.destroy();
        });
        const body = JSON.stringify({ title: "Gate change", body: "Now B42" });
        await call(address, "/sandbox/push", { method: "POST", body });
      });
    })
      .on("error", reject)
      .end();
  });
  expect(await received).toBe('data: {"title":"Gate change","body":"Now B42"}\n\n');
});

it("says when its port is taken", async () => {
  // The second sandbox never gets to listen, so only the first needs closing.
  const port = Number(new URL(await start()).port);
  await expect(startSandbox({ port })).rejects.toThrow("EADDRINUSE");
});
