import { Hono } from "hono";
import { hostsFor, servicePaths } from "../addresses";
import type { SandboxState } from "../SandboxState";

const environments = ["prod", "preprod", "dev1", "test"];

/** The values that the developer screens switch between; all environments are this one sandbox. */
const environmentValues = (typedServices: string) =>
  Object.assign(
    {},
    ...environments.map((environment) => ({
      [`bh_${environment}_api_url`]: typedServices,
      [`bh_${environment}_api_auth`]: `sandbox-key-${environment}`,
      [`oauth_${environment}_client_id`]: `sandbox-client-${environment}`,
      [`oauth_${environment}_userpool_id`]: `eu-central-1_Sandbox${environment}`,
    })),
  ) as Record<string, string>;

/**
 * What the sandbox delivers at the start. Left out are the keys whose absence is normal (messages, forced
 * and notified update, basic credentials, background picture), those that nothing reads, and the product
 * names, which the app brings along.
 */
const defaultValues = (requestUrl: string): Record<string, string> => {
  const { airline, outside } = hostsFor(requestUrl);
  const website = airline + servicePaths.website;
  const typedServices = airline + servicePaths.services;
  return {
    ...environmentValues(typedServices),
    agencyIdOthers: "46897",
    agencyIdUsCa: "46898",
    aircraft_types_a330: "339",
    api_url: airline,
    base_link_mmb: `${website}/<market>/manage-booking`,
    base_url: website,
    bh_api_auth: "sandbox-key",
    bh_api_url: typedServices,
    feature_switches: "{}",
    flightcarrier_downgrade: JSON.stringify({ carriers: [] }),
    green_tariff_links: JSON.stringify({
      de: `${website}/de/green-fare`,
      en: `${website}/eu/green-fare`,
    }),
    iatachi_interline_codes: "QV,QP",
    link_ejournal: `${website}/<market>/e-journal`,
    link_group_booking: `${website}/<market>/group-booking`,
    link_mmb: `${website}/<market>/manage-booking`,
    link_oci: `${website}/<market>/check-in?surname=<surname>&id=<id>`,
    link_oci_login: `${website}/<market>/check-in`,
    link_oci_rest: airline + servicePaths.onlineCheckIn,
    oauth_client_id: "sandbox-client",
    oauth_userpool_id: "eu-central-1_Sandbox",
    optimizely_test_url: outside + servicePaths.contentTest,
    optimizely_url: outside + servicePaths.content,
    pelora_flight_numbers: "[9000,9499]",
    pelora_operating_flight_numbers: "[9000,9499]",
    pelora_url: `${outside}${servicePaths.sisterAirline}/check-in`,
    relative_link_search_and_book: "/<market>/search-and-book",
    review_enabled: "true",
    search_and_book: `${website}/<market>/search-and-book`,
    tour_operator_use_alteaCode: "false",
    usercentrics_id_global: "sandbox-consent",
    usercentrics_id_usa: "sandbox-consent-usa",
    website_auth: btoa("app:sandbox"),
    website_host: website,
  };
};

/** The remote configuration as one JSON object {key: text}. */
export const createRemoteConfig = (state: SandboxState) =>
  new Hono().get("/", (c) => {
    const values = { ...defaultValues(c.req.url), ...state.configChanges };
    c.header("Cache-Control", "no-store");
    return c.json(Object.fromEntries(Object.entries(values).filter(([, value]) => value !== null)));
  });
