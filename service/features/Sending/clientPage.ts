import type { Records } from "../../core/records";
import type { Fields, Row } from "../../core/types";
import { clientNameOf } from "../Client/domain";
import { billingAddressOf } from "../Client/saveClient";
import { dueDateOf } from "../Invoice/status";
import { amountsOf, costOf, formatMoney, isSelected, lineItemsOf } from "../LineItem/amounts";
import { isRefundedSale } from "../PointOfSale/domain";
import { propertiesOf } from "../Property/propertiesOf";
import { companyNameOf } from "./companyName";
import { dateInWords } from "./dateInWords";

const escapeHtml = (text: unknown): string =>
	String(text ?? "").replace(/[&<>]/g, (character) => `&#${character.charCodeAt(0)};`);

/** A text with its line breaks. An empty one needs no paragraph. */
const paragraph = (text: unknown): string =>
	text ? `<p style="white-space:pre-wrap">${escapeHtml(text)}</p>` : "";

interface PageRow {
	label: unknown;
	/** Below the label, in a smaller font. */
	description?: string;
	amount?: number;
}

function amountRow({ label, description = "", amount }: PageRow, db: Records): string {
	const formattedAmount = amount === undefined ? "" : formatMoney(amount, db);
	return `<p style="display:flex;justify-content:space-between;gap:24px"><span>${escapeHtml(label)}<small style="color:#666;display:block">${escapeHtml(description)}</small></span><span style="white-space:nowrap">${formattedAmount}</span></p>`;
}

/** For what the client of a quote may choose: "Boards: chosen", or "Optional: not chosen" if it belongs to no choice. */
function choiceInWords(item: Row, db: Records): string | undefined {
	const [choiceSet] = db.where("ChoiceSet", "optionIds", item.id);
	const isChoice = item.quoteId && (choiceSet || item.optional);
	if (!isChoice) return undefined;
	return `${choiceSet?.name ?? "Optional"}: ${isSelected(item) ? "chosen" : "not chosen"}`;
}

const lineItemRow = (item: Row, db: Records): string =>
	amountRow(
		{
			label: item.name,
			description: choiceInWords(item, db),
			amount: item.textOnly ? undefined : costOf(item),
		},
		db,
	);

const addressInOneLine = (address?: Fields | null): string =>
	[address?.street, address?.city, address?.postalCode].filter(Boolean).join(", ");

/** For whom the invoice or quote is, for which places, and its custom fields. */
function recipientParagraphs(record: Row, db: Records): string[] {
	const client = db.get(record.clientId);
	const details: Fields[] = [
		...propertiesOf(record, db).map((property) => ({
			label: "Service address",
			valueText: addressInOneLine(property.address),
		})),
		...(record.customFields ?? []),
	];
	return [
		paragraph(client && clientNameOf(client)),
		paragraph(client && addressInOneLine(billingAddressOf(db, client))),
		...details.map(({ label, valueText }) => paragraph(valueText && `${label}: ${valueText}`)),
	];
}

/** The total with what it consists of, and what is left to pay. */
function totalRows(record: Row, db: Records): string[] {
	const amounts = amountsOf(db, record);
	const { discountAmount, taxAmount, total, paymentsTotal, depositAmount } = amounts;
	const rows: string[] = [];
	if (discountAmount) rows.push(amountRow({ label: "Discount", amount: -discountAmount }, db));
	if (taxAmount) rows.push(amountRow({ label: "Tax", amount: taxAmount }, db));
	rows.push(`<b>${amountRow({ label: "Total", amount: total }, db)}</b>`);
	if (paymentsTotal) rows.push(amountRow({ label: "Paid", amount: -paymentsTotal }, db));
	if (record.__typename === "Invoice") {
		const balanceRow = { label: "Balance due", amount: amounts.invoiceBalance };
		if (!isRefundedSale(record, db)) rows.push(amountRow(balanceRow, db));
	} else if (depositAmount)
		rows.push(amountRow({ label: "Deposit due", amount: amounts.outstandingDepositAmount }, db));
	return rows;
}

/** An invoice or a quote as HTML. */
function documentOf(record: Row, db: Records, now: Date): string {
	const dueDate = dueDateOf(record, now);
	return [
		...recipientParagraphs(record, db),
		paragraph(record.subject ?? record.title),
		paragraph(dueDate && `Due ${dateInWords(dueDate)}`),
		paragraph(record.message),
		...lineItemsOf(db, record).map((item) => lineItemRow(item, db)),
		"<hr>",
		...totalRows(record, db),
		paragraph(record.contractDisclaimer),
	].join("\n");
}

/** The page on which clients see their invoice or quote. For other records it has no content. */
export function clientPage(record: Row | undefined, db: Records, now: Date): string {
	const number = record?.invoiceNumber ?? record?.quoteNumber;
	const title = record && number ? `${record.__typename} #${number}` : "Document";
	const content = record && number ? documentOf(record, db, now) : "";
	return `<!doctype html><meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title><body style="font:16px sans-serif;margin:24px;overflow-wrap:anywhere">
<h1>${escapeHtml(title)}</h1><p>${escapeHtml(companyNameOf(db))}</p>${content}</body>`;
}
