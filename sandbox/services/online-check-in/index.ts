/*
 * Serves check-in status, boarding passes and pass files over HTTP, all from the trips in the
 * shared state. The first two routes look up one trip by reference and last name. The file route
 * has only a file name, so it describes the passes of every trip again and searches them; nothing
 * is stored between listing a pass and downloading it.
 */
import { Hono } from "hono";
import { z } from "zod";
import { readBody } from "../../readBody";
import type { SandboxState } from "../../SandboxState";
import { findTrip } from "../../trips";
import { createPassFile } from "./createPassFile";
import { describeBoardingPasses } from "./describeBoardingPasses";
import { describeCheckInStatus } from "./describeCheckInStatus";

/**
 * A strict object turns down a body with any further key.
 */
const passRequest = z.strictObject({
  name: z.string(),
  bookingReference: z.string(),
  departureDate: z.string(),
});

/** Any pass will do: mock boarding passes of the staging build name it. */
const SAMPLE_FILE = "sample.pkpass";

/** Knows bookings by their reservation code: who can check in, who has, and the boarding passes. */
export const createOnlineCheckIn = ({ trips }: SandboxState) =>
  new Hono()
    .get("/ocistatus", (c) => {
      const { bookingReference: reference, lastName } = c.req.query();
      const trip = findTrip(trips, { reference, lastName });
      // An unknown booking is told in the body; the HTTP status remains 200 either way.
      return c.json(
        trip
          ? { messages: [], data: describeCheckInStatus(trip) }
          : { messages: [{ severity: "ERROR", messageCode: "BOOKING_NOT_FOUND" }] },
      );
    })
    .post("/boardingPass/skarvoAppBoardingPassesData", async (c) => {
      // The body calls the last name "name", unlike the query of the status route.
      const { bookingReference: reference, name: lastName } = await readBody(c, passRequest);
      const trip = findTrip(trips, { reference, lastName });
      return c.json(
        trip
          ? { checkinData: describeBoardingPasses(trip, c.req.url) }
          : { errorMessage: "The booking was not found." },
      );
    })
    .get("/passes/:file", (c) => {
      const file = c.req.param("file");
      // The slash in front of the file name makes it match a whole last segment, not just the tail
      // of a longer name. The sample name accepts the first pass found, and without any pass it
      // ends in a 404 too.
      const passenger = trips
        .flatMap((trip) => describeBoardingPasses(trip, c.req.url))
        .flatMap(({ passes, ...person }) => (passes ?? []).map((pass) => ({ ...person, pass })))
        .find(({ pass }) => file === SAMPLE_FILE || pass.pkPass?.endsWith(`/${file}`));
      if (!passenger) return c.notFound();
      return c.body(createPassFile(passenger), 200, {
        "Content-Type": "application/vnd.apple.pkpass",
        "Content-Disposition": `attachment; filename="${file}"`,
      });
    });
