import { needsParams } from "@/components/NeedsParams";
import { PaymentReviewView as Screen } from "./PaymentReviewView";

export const PaymentReviewView = needsParams(["collectPaymentData"], Screen);
