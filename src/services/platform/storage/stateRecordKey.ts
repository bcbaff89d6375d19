/** The application state lies under this key and under keys that begin with it and "/". */
export const STATE_RECORD_KEY = "root";
