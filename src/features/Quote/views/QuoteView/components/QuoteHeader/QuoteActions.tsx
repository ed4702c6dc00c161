import { type RecordActionOptions, RecordActions } from "@/components/RecordView";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { usePaymentsReminder } from "@/features/Experiment";
import { PayableWorkObjectTypes, PaymentOverlay } from "@/features/Payment";
import type { Quote } from "../../../../hooks";
import { QuoteAction } from "../../../../utils/quoteActions";
import { actionMessages as messages } from "./messages";
import { useQuoteActionHandlers } from "./useQuoteActionHandlers";

interface QuoteActionsProps {
	quote: Quote;
	/** At least one, the most likely first. */
	actions: readonly QuoteAction[];
}

const actionOptions: Record<QuoteAction, RecordActionOptions> = {
	[QuoteAction.SCHEDULE_JOB]: { icon: "job" },
	[QuoteAction.APPROVE_AND_SCHEDULE]: { icon: "job" },
	[QuoteAction.APPROVE_AND_INVOICE]: { icon: "invoice" },
	[QuoteAction.SEND]: { icon: "sendMessage" },
	[QuoteAction.RESEND]: { icon: "sendMessage" },
	[QuoteAction.COLLECT_SIGNATURE]: { icon: "signature" },
	[QuoteAction.COLLECT_DEPOSIT]: { icon: "payment" },
	[QuoteAction.APPROVE]: { icon: "checkmark" },
	[QuoteAction.GENERATE_INVOICE]: { icon: "invoice" },
	[QuoteAction.ARCHIVE]: { icon: "archive" },
	[QuoteAction.DELETE]: { icon: "trash", destructive: true },
};

/** The user's next actions for a quote of this status. */
export function QuoteActions({ quote, actions }: QuoteActionsProps) {
	const { reminder, showReminderIfDue } = usePaymentsReminder(quote.createdAt);
	const { handlers, runningAction, depositOverlayRef, approveWithoutDeposit } =
		useQuoteActionHandlers(quote, showReminderIfDue);
	// Deleting is only in the menu.
	const buttons = actions.slice(0, 2).filter((action) => action !== QuoteAction.DELETE);
	return (
		<RecordActions
			actions={actions}
			buttons={buttons}
			texts={messages}
			options={actionOptions}
			handlers={handlers}
			runningActions={runningAction ? { [runningAction]: true } : {}}
		>
			{runningAction ? <UnconfirmedRequestNotice /> : null}
			<PaymentOverlay
				overlayRef={depositOverlayRef}
				workObjectId={quote.id}
				workObjectType={PayableWorkObjectTypes.QUOTE}
				clientId={quote.client.id}
				quoteStatus={quote.quoteStatus}
				onApprove={approveWithoutDeposit}
			/>
			{reminder}
		</RecordActions>
	);
}
