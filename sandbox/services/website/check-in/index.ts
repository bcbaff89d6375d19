/*
 * Serves the check-in page of a booking. Both routes find the trip by reference and surname from
 * the query, and the language by the market in the path. Posting runs through several checks
 * before it changes the shared trip, so a refusal leaves nobody half checked in.
 */
import { type Context, Hono } from "hono";
import { z } from "zod";
import { readBody } from "../../../readBody";
import type { SandboxState } from "../../../SandboxState";
import { toTextLanguage } from "../../../texts";
import { checkIn, findTrip, type Trip } from "../../../trips";
import { describeBoardingPasses } from "../../online-check-in/describeBoardingPasses";
import { labels } from "./labels";
import { renderBookingSearch, renderCheckIn } from "./renderCheckIn";

const choice = z.strictObject({ passengers: z.array(z.number()) });

/**
 * An index without a passenger counts as no adult.
 */
const isAdult = ({ passengers }: Trip, index: number) =>
  ["MR", "MRS"].includes(passengers[index]?.salutation ?? "");

/** Whether nobody travels without an adult who is, or gets, checked in. */
const isAccompanied = (trip: Trip, chosen: number[]) =>
  chosen.length === 0 ||
  [...chosen, ...trip.journeys.flat().flatMap(({ checkedIn }) => checkedIn)].some((index) =>
    isAdult(trip, index),
  );

/** The check-in page: it shows a booking, checks passengers in and answers with their boarding passes. */
export const createCheckInPage = ({ trips }: SandboxState) => {
  const read = (c: Context) => {
    const { id: reference, surname: lastName } = c.req.query();
    return {
      language: toTextLanguage(c.req.param("market")),
      trip: findTrip(trips, { reference, lastName }),
    };
  };

  return new Hono()
    .get("/", (c) => {
      const { language, trip } = read(c);
      c.header("Cache-Control", "no-store");
      // Without a matching trip the search form appears, with the query handed on to it.
      return c.html(
        trip ? renderCheckIn(trip, language) : renderBookingSearch(language, c.req.query()),
      );
    })
    .post("/", async (c) => {
      const { language, trip } = read(c);
      if (!trip) return c.notFound();
      const { passengers } = await readBody(c, choice);
      // Passengers are chosen by their position in the trip; numbers that match nobody are dropped
      // silently.
      const chosen = passengers.filter((index) => trip.passengers[index]);
      // An adult who was checked in earlier on any flight counts too, so a child may follow later.
      // An empty choice passes.
      if (!isAccompanied(trip, chosen)) return c.text(labels[language].childAlone, 422);
      // The empty list makes flatMap leave out passengers without a denial, so only the names of
      // the refused remain.
      const refused = chosen.flatMap((index) => {
        const passenger = trip.passengers[index];
        return passenger?.denialCause ? `${passenger.firstName} ${passenger.lastName}` : [];
      });
      if (refused.length > 0) {
        return c.text(`${labels[language].refused} ${refused.join(", ")}`, 422);
      }
      checkIn(trip, chosen);
      // Must follow checkIn, so that the passes reflect the new state of the trip.
      return c.json({ checkinData: describeBoardingPasses(trip, c.req.url) });
    });
};
