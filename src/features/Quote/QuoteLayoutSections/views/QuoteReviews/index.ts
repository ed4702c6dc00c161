import { needsParams } from "@/components/NeedsParams";
import { QuoteReviews as Screen } from "./QuoteReviews";

export const QuoteReviews = needsParams(["content", "onSave"], Screen);
