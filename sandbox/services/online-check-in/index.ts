import { Hono } from "hono";
import { z } from "zod";
import { readBody } from "../../readBody";
import type { SandboxState } from "../../SandboxState";
import { findTrip } from "../../trips";
import { describeBoardingPasses } from "./describeBoardingPasses";
import { describeCheckInStatus } from "./describeCheckInStatus";

const passRequest = z.strictObject({
  name: z.string(),
  bookingReference: z.string(),
  departureDate: z.string(),
});

/** Knows bookings by their reservation code: who can check in, who has, and the boarding passes. */
export const createOnlineCheckIn = ({ trips }: SandboxState) =>
  new Hono()
    .get("/ocistatus", (c) => {
      const { bookingReference: reference, lastName } = c.req.query();
      const trip = findTrip(trips, { reference, lastName });
      return c.json(
        trip
          ? { messages: [], data: describeCheckInStatus(trip) }
          : { messages: [{ severity: "ERROR", messageCode: "BOOKING_NOT_FOUND" }] },
      );
    })
    .post("/boardingPass/skarvoAppBoardingPassesData", async (c) => {
      const { bookingReference: reference, name: lastName } = await readBody(c, passRequest);
      const trip = findTrip(trips, { reference, lastName });
      return c.json(
        trip
          ? { checkinData: describeBoardingPasses(trip) }
          : { errorMessage: "The booking was not found." },
      );
    });
