/*
 * Hands LinkedPage the key of the baggage page, not an address.
 */
import { Link } from "../links/Link";
import { LinkedPage } from "./LinkedPage";

export const BaggageScreen = () => <LinkedPage url={Link.baggage} />;
