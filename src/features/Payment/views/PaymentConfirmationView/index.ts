/*
 * Exports the confirmation screen wrapped in needsParams, which is told to require
 * collectPaymentData.
 */
import { needsParams } from "@/components/NeedsParams";
import { PaymentConfirmationView as Screen } from "./PaymentConfirmationView";

export const PaymentConfirmationView = needsParams(["collectPaymentData"], Screen);
