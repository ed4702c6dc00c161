import type { Domain, TypeField } from "../../core/types";
import { costOf } from "./money";

const priced: Record<string, TypeField> = { cost: costOf, totalPrice: costOf };

export const fields: Domain["fields"] = {
	RequestLineItem: priced,
	QuoteLineItem: priced,
	JobLineItem: priced,
	InvoiceLineItem: priced,
};
