import { needsParams } from "@/components/NeedsParams";
import { QuoteReview as Screen } from "./QuoteReview";

export const QuoteReview = needsParams(["quoteId", "clientId"], Screen);
