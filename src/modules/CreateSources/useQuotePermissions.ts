import { useMemo } from "react";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";

/** What the user may do with quotes, and which quote features the business has enabled. */
export function useQuotePermissions() {
	const { account } = useAccountContext();
	const { user } = useUserContext();
	const { can } = useAuthorize();
	return useMemo(
		() => ({
			advancedQuoting: Boolean(account.enhancedQuotingEnabled),
			canAccessFlattenedNav: Boolean(account.mobileFlattenedNavEnabled),
			canEditQuoteMargins: can("editQuoteMargins"),
			createInvoices: can("createInvoices"),
			createJobs: can("createJobs"),
			createQuotes: can("createQuotes"),
			deleteQuotes: can("deleteQuotes"),
			notesPermissions: { readNotes: can("viewQuoteNotes"), writeNotes: can("editQuoteNotes") },
			readQuotes: can("viewQuotes"),
			readRequests: can("viewRequests"),
			showPricing: can("viewPricing"),
			smsAllowed: can("sendSms"),
			writeQuotes: can("editQuotes"),
			writeTransactions: can("editTransactions"),
			readJobs: can("viewJobs"),
			allowPaymentToggling: Boolean(account.allowPaymentToggling),
			canEditContractDisclaimer: Boolean(user.admin),
			quoteTemplatesEnabled: Boolean(account.quoteTemplatesEnabled),
			advancedQuoteCustomizationEnabled: Boolean(account.advancedQuoteCustomizationEnabled),
			automatedReviewsAllowed: Boolean(account.automatedReviewsAllowed),
			automatedReviewsEnabled: Boolean(account.automatedReviewsEnabled),
		}),
		[account, user.admin, can],
	);
}

export type QuotePermissions = ReturnType<typeof useQuotePermissions>;
