import type { Records } from "../../core/records";
import type { Row } from "../../core/types";

/** Removes the client's signature, since the signed content has changed. */
export const unsignQuote = (quote: Row, db: Records): Row =>
	quote.signature ? db.update(quote, { signature: null }) : quote;
