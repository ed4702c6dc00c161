import { needsParams } from "@/components/NeedsParams";
import { PaymentOutcomeViewLoader } from "./PaymentOutcomeViewLoader";

export const PaymentOutcomeView = needsParams(["collectPaymentData"], PaymentOutcomeViewLoader);
