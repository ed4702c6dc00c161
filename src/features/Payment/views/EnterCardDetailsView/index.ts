/*
 * Exports the card entry screen wrapped in needsParams, which is told to require
 * collectPaymentData.
 */
import { needsParams } from "@/components/NeedsParams";
import { EnterCardDetailsView as Screen } from "./EnterCardDetailsView";

export const EnterCardDetailsView = needsParams(["collectPaymentData"], Screen);
