import { needsParams } from "@/components/NeedsParams";
import { RecordOfflinePaymentView as Screen } from "./RecordOfflinePaymentView";

export const RecordOfflinePaymentView = needsParams(["collectPaymentData"], Screen);
