import { needsParams } from "@/components/NeedsParams";
import { QuoteChoiceSet as Screen } from "./QuoteChoiceSet";

export const QuoteChoiceSet = needsParams(["onSave"], Screen);
