import { needsParams } from "@/components/NeedsParams";
import { QuoteFileUpload as Screen } from "./QuoteFileUpload";

export const QuoteFileUpload = needsParams(["content", "onSave"], Screen);
