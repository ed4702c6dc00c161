import { needsParams } from "@/components/NeedsParams";
import { InvoiceReview as Screen } from "./InvoiceReview";

export const InvoiceReview = needsParams(["id", "clientId"], Screen);
