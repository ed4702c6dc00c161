import { needsParams } from "@/components/NeedsParams";
import { Introduction as Screen } from "./Introduction";

export const Introduction = needsParams(["content", "onSave"], Screen);
