import { needsParams } from "@/components/NeedsParams";
import { TapToPayPaymentViewLoader } from "./TapToPayPaymentViewLoader";

export const TapToPayPaymentView = needsParams(["collectPaymentData"], TapToPayPaymentViewLoader);
