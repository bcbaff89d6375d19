/*
 * Serves the website as one Hono app. The middleware checks the credentials before anything else,
 * then the check-in, manage-booking and booking routes get their turn, and the wildcard at the end
 * looks up a plain page by its path. It has to stay last, since it matches their paths too.
 */
import { Hono } from "hono";
import { servicePaths } from "../../addresses";
import type { SandboxState } from "../../SandboxState";
import { createCheckInPage } from "./check-in";
import { findPage } from "./findPage";
import { createManageBookingPage } from "./manage-booking";
import { renderPage } from "./renderPage";
import { createBookingPages } from "./search-and-book";

/** With basic credentials in the configuration the website is closed to everybody who hasn't got them. */
const isAdmitted = ({ configChanges }: SandboxState, authorization?: string) => {
  // Both values have to be set for the check to apply, and the header must then match exactly.
  const { basic_auth_user: user, basic_auth_password: password } = configChanges;
  return !user || !password || authorization === `Basic ${btoa(`${user}:${password}`)}`;
};

/** The airline's website, as far as the app leads there. */
export const createWebsite = (state: SandboxState) =>
  new Hono()
    .use(async (c, next) => {
      if (isAdmitted(state, c.req.header("authorization"))) return next();
      return c.text("Unauthorized", 401, { "WWW-Authenticate": 'Basic realm="Skarvo"' });
    })
    .route("/:market{de|eu|us|en}/check-in", createCheckInPage(state))
    .route("/:market{de|eu|us|en}/manage-booking", createManageBookingPage(state))
    .route("/:market{de|eu|us|en}", createBookingPages(state))
    .get("*", (c) => {
      // findPage expects the path without the service's prefix. Without a name it still delivers
      // the notFound texts, sent with 404.
      const { language, name, page } = findPage(c.req.path.slice(servicePaths.website.length));
      c.header("Cache-Control", "no-store");
      return c.html(renderPage(language, name ?? "notFound", page), name ? 200 : 404);
    });
