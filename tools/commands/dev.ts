/*
 * Puts the app's bundler and the sandbox behind one port. The sandbox starts first, since its
 * address tells the port to pass requests on to; the bundler runs as a child process one port
 * above the public one. An HTTP server then picks between the two by path, while upgraded
 * connections go to the bundler.
 */
import { spawn } from "node:child_process";
import { createServer } from "node:http";
import type { Socket } from "node:net";
import { startSandbox } from "../../sandbox";
import { isServicePath } from "../../sandbox/addresses";
import { announce } from "../lib/announce";
import { projectRoot } from "../lib/project";
import { passOn, passOnSocket } from "../lib/proxy";

/** The app's bundler and the sandbox behind one port, so that a saved file shows at once. */
const develop = async () => {
  const port = Number(process.env.PORT ?? 8080);
  const bundlerPort = port + 1;
  const sandbox = await startSandbox();
  const sandboxPort = Number(new URL(sandbox.address).port);
  const isForSandbox = (path: string) => path.startsWith("/sandbox/") || isServicePath(path);

  const bundler = spawn("expo", ["start", "--web", "--port", String(bundlerPort)], {
    cwd: projectRoot,
    stdio: "inherit",
    env: { ...process.env, BROWSER: "none" },
  });
  for (const signal of ["SIGINT", "SIGTERM"] as const) {
    // A listener turns off Node's default exit on this signal, so the handler has to end the
    // process itself.
    process.on(signal, () => {
      bundler.kill(signal);
      process.exit(0);
    });
  }
  bundler.on("exit", (code) => process.exit(code ?? 1));

  createServer((incoming, outgoing) => {
    const { pathname } = new URL(incoming.url ?? "/", "http://localhost");
    passOn(incoming, outgoing, isForSandbox(pathname) ? sandboxPort : bundlerPort);
  })
    .on("upgrade", (incoming, socket, head) =>
      passOnSocket(incoming, socket as Socket, head, bundlerPort),
    )
    .listen(port, () => announce(port));
};

void develop();
