import { needsParams } from "@/components/NeedsParams";
import { PaymentSummaryViewLoader } from "./PaymentSummaryViewLoader";

export const PaymentSummaryView = needsParams(["collectPaymentData"], PaymentSummaryViewLoader);
