/**
 * Patterns for date-fns, in which case carries meaning: MM is the month, mm the minutes. Names of
 * months and weekdays follow the locale in use, but the order of the parts is fixed here.
 */
export const DATE_FORMAT = "yyyy-MM-dd";
export const NUMERIC_DATE_FORMAT = "yyyyMMdd";
export const STANDARD_DATE_FORMAT = "dd MMM yyyy";
export const STANDARD_TIME_FORMAT = "HH:mm";
/** On boarding passes, always in English. */
export const STANDARD_CHECKIN_DATE_FORMAT = "ddMMM yyyy";
export const STANDARD_DATE_PICKER_FORMAT = "dd/MM/yyyy";

export const FLIGHT_BOOK_PASSENGER_BIRTH_DATE_FORMAT = "dd.MM.yyyy";
export const FLIGHT_SEARCH_RESULT_HEADER_DATE_FORMAT = "dd. MMM yyyy";
export const FLIGHT_SEARCH_SUMMARY_DATE_FORMAT = "eee, dd. MMM yyyy";
export const FLIGHT_TIMELINE_DATE_FORMAT = "eee, dd. MMM";
export const SEARCH_RESULT_TIMELINE_DATE_FORMAT = "EEE dd LLL";
/**
 * The locale's own short time, which can be "3:30 PM" where "HH:mm" gives "15:30".
 */
export const SEARCH_RESULT_TIMELINE_TIME_FORMAT = "p";

export const RECENT_SEARCHES_DATE_FORMAT = "dd. LLL yyyy";
/**
 * Leaves out the year, which the pattern for the right side carries.
 */
export const RECENT_SEARCHES_DATE_FORMAT_SAME_YEAR_LEFT = "dd. LLL";
export const RECENT_SEARCHES_DATE_FORMAT_SAME_YEAR_RIGHT = "dd. LLL, yyyy";

export const CALENDAR_DAY_FORMAT = "d";
export const CALENDAR_DAY_TEST_ID_FORMAT = "dd-MM-yyyy";
/**
 * Six letters ask for the shortest name, such as "Mo".
 */
export const CALENDAR_WEEK_DAY_FORMAT = "EEEEEE";
export const CALENDAR_MONTH_FORMAT = "MMMM yyyy";
export const CALENDAR_MONTH_TEST_ID_FORMAT = "MM_yyyy";
