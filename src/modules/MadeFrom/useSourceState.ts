import { useApolloClient } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useQuoteTotalCheck } from "@/hooks/useQuoteTotalCheck";
import { isFromThisPhone } from "@/hooks/useSaveOnce";
import { useAuthorize } from "@/providers/Authorization";
import { idsOf } from "@/utils/mergeListChanges";
import { findInvoiceOfQuote, type QuoteOfJob } from "./findQuoteInvoices";
import { messages } from "./messages";
import { type MadeRecord, querySourceState, type Source, type SourceState } from "./sourceState";
import { useConfirmDuplicate } from "./useConfirmDuplicate";

/** What the user's screen showed of the source when the button was pressed. */
export interface SeenState {
	/** The ids of the records that had been made from the source. */
	ids: readonly string[];
	/** When the quote entered its status. */
	transitionedAt?: string | null;
	/** For a screen that doesn't list those records: the user isn't asked about any made before this time. */
	since?: Date;
}

/**
 * Several users may have the same quote, request or job open, and each may make the same record from it. The service
 * refuses none of them, so the app checks before and after the save.
 */
export function useSourceState(targetType: MadeRecord["type"], defaultSource: Source = {}) {
	const apollo = useApolloClient();
	const { can } = useAuthorize();
	const { formatMessage } = useIntl();
	const confirmDuplicate = useConfirmDuplicate(targetType);
	const { confirmTotal, alertIfTotalChanged } = useQuoteTotalCheck();
	const { quoteId = "" } = defaultSource;
	const fetchSourceState = (source = defaultSource): Promise<SourceState> =>
		querySourceState({ apollo, can }, source, targetType);

	/** Returns whether the user was asked about the total. */
	async function confirmChanges(
		{ ids: seenIds, transitionedAt, since }: SeenState,
		{ madeRecords, convertedAt, total, job }: SourceState,
	): Promise<boolean> {
		const isKnown = ({ id, createdAt }: MadeRecord) => {
			if (seenIds.includes(id) || isFromThisPhone(id)) return true;
			return Boolean(since && createdAt && new Date(createdAt) < since);
		};
		const newRecord = madeRecords.find((madeRecord) => !isKnown(madeRecord));
		const wasConvertedByOthers =
			convertedAt &&
			convertedAt !== transitionedAt &&
			!madeRecords.some(({ id }) => isFromThisPhone(id));
		if (newRecord) await confirmDuplicate(newRecord);
		else if (wasConvertedByOthers) await confirmDuplicate("converted");
		else if (job?.quote && !madeRecords.length) await askAboutInvoiceOfQuote(job.quote);
		// The form of a new job asks about the total itself, since it also copies the line items.
		return targetType === "invoice" && confirmTotal(quoteId, total);
	}

	/**
	 * Before the save: asks the user about records that others have made since the screen was loaded, and about a quote
	 * whose total has changed since. Rejects with `cancelledByUser` if the user cancels.
	 */
	async function askAboutChanges(
		screenState: SeenState,
		fetchedState?: SourceState,
	): Promise<SourceState> {
		let seenState = screenState;
		let sourceState = fetchedState ?? (await fetchSourceState());
		while (await confirmChanges(seenState, sourceState)) {
			// The quote may have changed again while the user read the question.
			seenState = {
				ids: idsOf(sourceState.madeRecords),
				transitionedAt: sourceState.convertedAt,
			};
			sourceState = await fetchSourceState();
		}
		return sourceState;
	}

	async function askAboutInvoiceOfQuote(quote: QuoteOfJob): Promise<void> {
		const invoice = await findInvoiceOfQuote(apollo, quote);
		if (!invoice) return;
		await confirmDuplicate(invoice, {
			title: formatMessage(messages.billedTitle, { number: invoice.number }),
			description: formatMessage(messages.billedDescription),
		});
	}

	/** After the save: returns all records made from the source, and tells the user if the quote's total has changed. */
	async function findMadeRecords(): Promise<MadeRecord[]> {
		const { madeRecords, total } = await fetchSourceState();
		alertIfTotalChanged(quoteId, total);
		return madeRecords;
	}
	return { fetchSourceState, askAboutChanges, findMadeRecords };
}
