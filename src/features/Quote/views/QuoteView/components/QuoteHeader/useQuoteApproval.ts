import {
	COLLECT_SIGNATURE_ROUTE,
	CollectSignatureObjects,
	navigateBack,
	navigationRef,
	open,
} from "@/navigation/routes";
import type { Quote } from "../../../../hooks";
import { isDepositDue } from "../../../../utils/deposit";
import type { QuoteAction } from "../../../../utils/quoteActions";

/** The buttons that approve the quote. Two of them also convert it. */
export type ApprovalAction =
	| typeof QuoteAction.APPROVE
	| typeof QuoteAction.APPROVE_AND_SCHEDULE
	| typeof QuoteAction.APPROVE_AND_INVOICE;

interface ApprovalSteps {
	/** The total that the client signs for. */
	visibleTotal: number | undefined;
	/** Resolves to whether the quote is approved. If it isn't, its banner shows why. */
	approve: () => Promise<boolean>;
	/** Makes the job or the invoice that the button promises beside the approval. */
	convertApprovedQuote: (action: ApprovalAction) => Promise<void>;
	/** Runs a change whose progress the button shows. Presses meanwhile are ignored. */
	runAction: (action: ApprovalAction, change: () => Promise<void>) => Promise<void>;
	collectDeposit: () => void;
}

/**
 * Closes the signature screen, so that going back never leads to an empty one. Returns false if the user has left it
 * already. Then no other screen may open.
 */
function closeSignatureScreen(): boolean {
	if (navigationRef.current?.getCurrentRoute()?.name !== COLLECT_SIGNATURE_ROUTE) return false;
	navigateBack();
	return true;
}

/** Approves a quote, after the client's signature. A due deposit is collected instead, which approves the quote too. */
export function useQuoteApproval(
	quote: Quote,
	{ visibleTotal, approve, convertApprovedQuote, runAction, collectDeposit }: ApprovalSteps,
) {
	async function approveAfterSignature(action: ApprovalAction): Promise<void> {
		if (isDepositDue(quote)) {
			if (closeSignatureScreen()) collectDeposit();
			return;
		}
		// Until it is closed, the signature screen shows the progress, and not the button below it.
		const isApproved = await approve();
		const wasOnSignatureScreen = closeSignatureScreen();
		if (isApproved && wasOnSignatureScreen)
			void runAction(action, () => convertApprovedQuote(action));
	}

	/** Without an `approvalAction`, the signature is only stored. */
	function collectSignature(approvalAction?: ApprovalAction): void {
		async function continueAfterSignature() {
			if (approvalAction) await approveAfterSignature(approvalAction);
			else navigateBack();
		}
		open(COLLECT_SIGNATURE_ROUTE, {
			signatureObject: CollectSignatureObjects.QUOTE,
			objectId: quote.id,
			objectNumber: quote.quoteNumber,
			cost: visibleTotal,
			isRequired: !approvalAction,
			toastPosition: isDepositDue(quote) ? "top" : "bottom",
			// The client, who still holds the phone, must not read the notes.
			onSuccess: continueAfterSignature,
			onSkip: continueAfterSignature,
		});
	}

	function approveQuote(action: ApprovalAction): void {
		if (!quote.signature) return collectSignature(action);
		if (isDepositDue(quote)) return collectDeposit();
		void runAction(action, async () => {
			const isApproved = await approve();
			if (isApproved) await convertApprovedQuote(action);
		});
	}

	return { approveQuote, collectSignature };
}
