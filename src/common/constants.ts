import { getBuildVariable } from "./buildVariables";
import { convertTimeObjectToMilliseconds } from "./durations";

/** Advance passenger information is offered while departure is at least this far away. */
export const APIS_CHECKIN_RANGE = 72;
export const CHECKIN_SUMMARIES_DAYS = 3;
/** Counted from the last arrival; the booking moves at the start of that day. */
export const ARCHIVE_BOOKING_DAYS = 3;
export const PELORA_HOURS_BEFORE_CHECKIN_START = 48;
export const PELORA_HOURS_BEFORE_CHECKIN_END = 4;

export const RECENT_SEARCHES_LIMIT = 2;
export const FLIGHT_SEARCH_MAX_MONTHS = 24;

export const REQUEST_TIMEOUT = convertTimeObjectToMilliseconds({ seconds: 15 });
export const REQUEST_TIMEOUT_ERROR_MESSAGE = "timeout";

/** Written by the app's previous version. */
export const STORAGE_KEY_BOOKING_RETRIEVALS = "@booking-retrievals";
export const STORAGE_KEY_BOARDING_PASSES = "@boarding-passes";

export const SKARVO_CARRIER_ID = "QV";
export const DEFAULT_CURRENCY = { id: "USD", symbol: "$", cmsKey: "currencies/USD" };
/** Placeholder of older texts. */
export const DICTIONARY_TOKEN = "<token>";

/** The wallet knows the passes of every build under the live app's id. */
export const BOARDING_PKPASS_IDENTIFIER = `pass.${getBuildVariable("LIVE_APPLICATION_ID")}`;
export const FEEDBACK_EMAIL = getBuildVariable("FEEDBACK_EMAIL");

/** Followed by an airport code in lower case and ".jpg". */
export const URL_IMAGE = getBuildVariable("URL_IMAGE");
export const DEFAULT_IMAGE = `${URL_IMAGE}000.jpg`;

export const URL_IOS_STORE_DIRECT = getBuildVariable("URL_IOS_STORE_DIRECT");
export const URL_IOS_STORE_LINK = getBuildVariable("URL_IOS_STORE_LINK");
export const URL_ANDROID_STORE_LINK = getBuildVariable("URL_ANDROID_STORE_LINK");
