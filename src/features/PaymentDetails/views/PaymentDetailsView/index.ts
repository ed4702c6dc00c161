import { needsParams } from "@/components/NeedsParams";
import { PaymentDetailsViewLoader } from "./PaymentDetailsViewLoader";

export const PaymentDetailsView = needsParams(["balanceAdjustmentId"], PaymentDetailsViewLoader);
