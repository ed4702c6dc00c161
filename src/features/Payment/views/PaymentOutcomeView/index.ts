/*
 * Exports the outcome screen wrapped in needsParams, which is told to require collectPaymentData.
 */
import { needsParams } from "@/components/NeedsParams";
import { PaymentOutcomeView as Screen } from "./PaymentOutcomeView";

export const PaymentOutcomeView = needsParams(["collectPaymentData"], Screen);
