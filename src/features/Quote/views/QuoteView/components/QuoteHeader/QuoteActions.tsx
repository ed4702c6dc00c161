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

const looks: Record<QuoteAction, RecordActionOptions> = {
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
	const { reminder, remind } = usePaymentsReminder(quote.createdAt);
	const { handlers, running, depositOverlay, approveWithoutDeposit } = useQuoteActionHandlers(
		quote,
		remind,
	);
	return (
		<RecordActions
			actions={actions}
			// Deleting is only in the menu.
			buttons={actions.slice(0, 2).filter((action) => action !== QuoteAction.DELETE)}
			texts={messages}
			options={looks}
			handlers={handlers}
			runningActions={running ? { [running]: true } : {}}
		>
			{running ? <UnconfirmedRequestNotice /> : null}
			<PaymentOverlay
				overlayRef={depositOverlay}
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
