import type { IntlShape, MessageDescriptor } from "react-intl";
import { BriskoPaymentTransactionStatus as Status } from "@/graphql/enums";
import type { StatusType } from "@/tessaline";
import { messages } from "./messages";

type MaybeStatus = Status | null | undefined;

interface StatusLabel {
	message: MessageDescriptor;
	statusType: StatusType;
}

const statusLabels: Partial<Record<Status, StatusLabel>> = {
	[Status.REFUNDED]: { message: messages.paymentRefundStatusLabel, statusType: "informative" },
	[Status.PARTIALLY_REFUNDED]: {
		message: messages.paymentPartialRefundStatusLabel,
		statusType: "informative",
	},
	[Status.PENDING]: { message: messages.paymentPendingStatusLabel, statusType: "warning" },
	[Status.FAILED]: { message: messages.paymentFailedStatusLabel, statusType: "critical" },
	[Status.IN_DISPUTE]: { message: messages.paymentInDisputeStatusLabel, statusType: "warning" },
	[Status.DISPUTED]: { message: messages.paymentDisputedStatusLabel, statusType: "critical" },
};

/** Undefined for a payment that simply succeeded. */
export function determinePaymentStatusLabel(
	status: MaybeStatus,
	formatMessage: IntlShape["formatMessage"],
): { statusLabel: string; statusType: StatusType } | undefined {
	const label = status ? statusLabels[status] : undefined;
	if (!label) return undefined;
	return { statusLabel: formatMessage(label.message), statusType: label.statusType };
}

/** Only settled payments list refunds. Payments outside the system have no status. */
export function showRefunds(refunds: readonly unknown[], status: MaybeStatus): boolean {
	const isDisputed = status === Status.IN_DISPUTE || status === Status.DISPUTED;
	return refunds.length > 0 && Boolean(status) && !isDisputed;
}
