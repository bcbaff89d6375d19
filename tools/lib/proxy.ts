import { type IncomingMessage, request, type ServerResponse } from "node:http";
import { connect, type Socket } from "node:net";

/** Passes a request on to another port of this machine, the Host header included. */
export const passOn = (incoming: IncomingMessage, outgoing: ServerResponse, port: number) => {
  const { url: path, method, headers } = incoming;
  const passed = request({ port, path, method, headers }, (answer) => {
    outgoing.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.pipe(outgoing);
  });
  passed.on("error", () => outgoing.destroy());
  incoming.pipe(passed);
};

/** The same for a connection that becomes a web socket. */
export const passOnSocket = (
  { method, url, rawHeaders }: IncomingMessage,
  socket: Socket,
  head: Buffer,
  port: number,
) => {
  const target = connect({ port }, () => {
    target.write(`${method} ${url} HTTP/1.1\r\n`);
    for (let index = 0; index < rawHeaders.length; index += 2) {
      target.write(`${rawHeaders[index]}: ${rawHeaders[index + 1]}\r\n`);
    }
    target.write("\r\n");
    target.write(head);
    socket.pipe(target).pipe(socket);
  });
  target.on("error", () => socket.destroy());
  socket.on("error", () => target.destroy());
};
