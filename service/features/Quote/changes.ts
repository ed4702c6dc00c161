import type { Records } from "../../core/records";
import type { Row } from "../../core/types";

/** What the client has signed is no longer what the quote says. */
export const unsignQuote = (quote: Row, db: Records): Row =>
	quote.signature ? db.update(quote, { signature: null }) : quote;
