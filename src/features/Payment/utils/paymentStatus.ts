import type { IntlShape } from "react-intl";
import { BriskoPaymentTransactionStatus as Status } from "@/graphql/enums";
import type { StatusType } from "@/tessaline";
import { messages } from "./messages";

type MaybeStatus = Status | null | undefined;

const statusLabels = {
	[Status.REFUNDED]: [messages.paymentRefundStatusLabel, "informative"],
	[Status.PARTIALLY_REFUNDED]: [messages.paymentPartialRefundStatusLabel, "informative"],
	[Status.PENDING]: [messages.paymentPendingStatusLabel, "warning"],
	[Status.FAILED]: [messages.paymentFailedStatusLabel, "critical"],
	[Status.IN_DISPUTE]: [messages.paymentInDisputeStatusLabel, "warning"],
	[Status.DISPUTED]: [messages.paymentDisputedStatusLabel, "critical"],
} as const;

/** Undefined for a payment that simply succeeded. */
export function determinePaymentStatusLabel(
	status: MaybeStatus,
	formatMessage: IntlShape["formatMessage"],
): { statusLabel: string; statusType: StatusType } | undefined {
	const [message, statusType] = statusLabels[status as keyof typeof statusLabels] ?? [];
	return message && { statusLabel: formatMessage(message), statusType };
}

/** Only settled payments list refunds. Payments outside the system have no status. */
export const showRefunds = (refunds: readonly unknown[], status: MaybeStatus): boolean =>
	refunds.length > 0 &&
	Boolean(status) &&
	status !== Status.IN_DISPUTE &&
	status !== Status.DISPUTED;
