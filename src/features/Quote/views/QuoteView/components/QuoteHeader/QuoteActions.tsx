import { useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { usePaymentsReminder } from "@/features/Experiment";
import { PayableWorkObjectTypes, PaymentOverlay } from "@/features/Payment";
import { ButtonGroup, type IconName } from "@/tessaline";
import type { Quote } from "../../../../hooks";
import { QuoteAction } from "../../../../utils/quoteActions";
import { actionMessages as messages } from "./messages";
import { useQuoteActionHandlers } from "./useQuoteActionHandlers";

interface QuoteActionsProps {
	quote: Quote;
	/** At least one, the likeliest first. */
	actions: readonly QuoteAction[];
	/** Says whether an action is under way that no button in sight shows. */
	onActing: (isActing: boolean) => void;
}

const icons: Record<QuoteAction, IconName> = {
	[QuoteAction.SCHEDULE_JOB]: "job",
	[QuoteAction.APPROVE_AND_SCHEDULE]: "job",
	[QuoteAction.APPROVE_AND_INVOICE]: "invoice",
	[QuoteAction.SEND]: "sendMessage",
	[QuoteAction.RESEND]: "sendMessage",
	[QuoteAction.COLLECT_SIGNATURE]: "signature",
	[QuoteAction.COLLECT_DEPOSIT]: "payment",
	[QuoteAction.APPROVE]: "checkmark",
	[QuoteAction.GENERATE_INVOICE]: "invoice",
	[QuoteAction.ARCHIVE]: "archive",
	[QuoteAction.DELETE]: "trash",
};

/** What the person may do next with a quote of this status. */
export function QuoteActions({ quote, actions, onActing }: QuoteActionsProps) {
	const { formatMessage } = useIntl();
	const { reminder, remind } = usePaymentsReminder(quote.createdAt);
	const { handlers, running, depositOverlay, approveWithoutDeposit } = useQuoteActionHandlers(
		quote,
		remind,
	);
	// Deleting is never a button of its own.
	const buttons: QuoteAction[] = actions
		.slice(0, 2)
		.filter((action) => action !== QuoteAction.DELETE);
	const others = actions.filter((action) => !buttons.includes(action));

	const isHidden = Boolean(running && !buttons.includes(running));
	useEffect(() => {
		onActing(isHidden);
		return () => onActing(false);
	}, [isHidden, onActing]);

	const texts = (action: QuoteAction) => ({
		label: formatMessage(messages[action]),
		onPress: handlers[action],
	});
	return (
		<View>
			<ButtonGroup showCancelInBottomSheet>
				{buttons.map((action, place) => (
					<ButtonGroup.PrimaryAction
						{...texts(action)}
						key={action}
						buttonType={place === 0 ? "primary" : "secondary"}
						loading={running === action}
					/>
				))}
				{others.map((action) => (
					<ButtonGroup.SecondaryAction
						{...texts(action)}
						key={action}
						icon={icons[action]}
						destructive={action === QuoteAction.DELETE}
					/>
				))}
			</ButtonGroup>
			<PaymentOverlay
				overlayRef={depositOverlay}
				workObjectId={quote.id}
				workObjectType={PayableWorkObjectTypes.QUOTE}
				clientId={quote.client.id}
				onApprove={approveWithoutDeposit}
			/>
			{reminder}
		</View>
	);
}
