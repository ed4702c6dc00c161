import { needsParams } from "@/components/NeedsParams";
import { TaxRateCreate as Screen } from "./TaxRateCreate";

export const TaxRateCreate = needsParams(["onSubmitSuccess"], Screen);
