import isEqual from "fast-deep-equal";
import { useIntl } from "react-intl";
import {
	billJobLineItem,
	discountOfBill,
	type InvoiceLineItem,
	invoiceOfJob,
} from "@/features/LineItem";
import { ledElsewhere } from "@/hooks/useSaveOnce";
import { commonMessages } from "@/intl";
import type { Made } from "@/modules/MadeFrom";
import { INVOICE_CREATE_ROUTE, open } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { idsOf } from "@/utils/changeList";
import { findBilled } from "../utils/findBilled";
import { billedMessages as messages } from "./messages";
import { useBilledLines } from "./useBilledLines";

/** More of them would hide the question. */
const NAMED_LINES = 3;

interface Answers {
	onCancel?: () => void;
	onAll: () => void;
	onRest: () => void;
}

/** Says which lines are billed already, and asks for all again or only for the rest, if there is any. */
function useBilledQuestion() {
	const { formatMessage, formatList } = useIntl();
	return (
		{ billed, rest, invoiceNumbers }: ReturnType<typeof findBilled>,
		{ onCancel, onAll, onRest }: Answers,
	) => {
		const names = billed.slice(0, NAMED_LINES).map(({ name }) => name);
		const others = billed.length - names.length;
		if (others) names.push(formatMessage(messages.otherLines, { count: others }));
		alerts.alert(
			formatMessage(rest.length ? messages.partlyBilledTitle : messages.billedTitle),
			formatMessage(messages.billedDescription, {
				lines: formatList(names),
				invoices: formatList(invoiceNumbers.map((number) => `#${number}`)),
				count: invoiceNumbers.length,
			}),
			[
				{ text: formatMessage(commonMessages.cancel), style: "cancel", onPress: onCancel },
				{ text: formatMessage(messages.billAllAgain), onPress: onAll },
				...(rest.length ? [{ text: formatMessage(messages.billRest), onPress: onRest }] : []),
			],
		);
	};
}

/**
 * Looks which lines of a job stand on an invoice already. With any it asks what to bill, leads on to the form
 * of a new invoice, and rejects with `ledElsewhere`. `onDecided` hears that the person has answered.
 */
export function useAskWhatToBill(): (jobId: string, onDecided?: () => void) => Promise<void> {
	const fetchBilled = useBilledLines();
	const ask = useBilledQuestion();
	return async (jobId, onDecided) => {
		const job = await fetchBilled(jobId);
		const found = findBilled(job.lineItems.nodes, job.invoices);
		if (!found.billed.length) return;

		const bill = (lines: typeof found.rest, isFirst: boolean) => {
			onDecided?.();
			open(INVOICE_CREATE_ROUTE, {
				initialInvoice: {
					...invoiceOfJob({ ...job, invoices: { nodes: job.invoices } }),
					discount: discountOfBill(job.quote?.discount, isFirst),
					lineItems: lines.map((line) => billJobLineItem(line)),
				},
			});
		};
		ask(found, {
			onCancel: onDecided,
			onAll: () => bill(job.lineItems.nodes, true),
			onRest: () => bill(found.rest, false),
		});
		throw ledElsewhere;
	};
}

/** What a form holds. */
export interface FilledIn {
	/** Of the invoices that there were when it opened. */
	known: readonly string[];
	lines: readonly InvoiceLineItem[];
	discount?: ReturnType<typeof discountOfBill>;
}

/**
 * Gets what is left of the lines and of the discount, and the invoices that it is left by: they are never taken off
 * again. Nothing is sent before the person has seen it.
 */
type KeepRest = (rest: {
	lineItems: InvoiceLineItem[];
	discount?: FilledIn["discount"];
	knownInvoiceIds: string[];
}) => void;

const asJobLines = (lines: readonly InvoiceLineItem[]) =>
	lines.map((line) => ({
		id: line.jobLineItemId ?? line.id,
		name: line.name,
		quantity: line.quantity ?? 1,
		line,
	}));

/**
 * The same for a form, which may have been opened for a job. `askFirst` asks where others have billed some of its
 * lines since then, and answers the ids of all invoices that there are; `findInvoices` gives those that bill them.
 */
export function useAskWhatIsLeft(jobId: string) {
	const fetchBilled = useBilledLines();
	const ask = useBilledQuestion();
	const fetchJob = async () => (jobId ? fetchBilled(jobId) : undefined);

	async function askFirst(
		{ known, lines, discount }: FilledIn,
		keepRest: KeepRest,
	): Promise<string[]> {
		const { invoices = [], quote } = (await fetchJob()) ?? {};
		const found = findBilled(
			asJobLines(lines),
			invoices.filter(({ id }) => !known.includes(id)),
		);
		if (found.billed.length)
			await new Promise<void>((goOn, reject) => {
				const stop = () => reject(ledElsewhere);
				ask(found, {
					onCancel: stop,
					onAll: goOn,
					onRest() {
						const isAgreed = isEqual(discount, discountOfBill(quote?.discount, true));
						keepRest({
							lineItems: found.rest.map(({ line, quantity }) =>
								quantity === (line.quantity ?? 1)
									? line
									: { ...line, quantity, cost: (line.unitPrice ?? 0) * quantity },
							),
							discount: isAgreed ? discountOfBill(quote?.discount, false) : discount,
							knownInvoiceIds: idsOf(invoices),
						});
						stop();
					},
				});
			});
		return idsOf(invoices);
	}

	async function findInvoices(lines: readonly InvoiceLineItem[]): Promise<Made[]> {
		const invoices = (await fetchJob())?.invoices ?? [];
		return invoices
			.filter((invoice) => findBilled(asJobLines(lines), [invoice]).billed.length)
			.map(({ id, invoiceNumber }) => ({ type: "invoice", id, number: invoiceNumber }));
	}
	return { askFirst, findInvoices };
}
