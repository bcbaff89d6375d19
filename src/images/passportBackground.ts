/** Apart from the other built-in pictures, so that nobody loads it before the step that shows it. */
export const passportBackground = require("./travelDocuments/passportBackground.webp") as number;
