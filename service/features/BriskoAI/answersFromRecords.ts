import { dateInDays, dayOf } from "../../core/dates";
import { canRead } from "../../core/rights";
import type { Context, Fields, Row } from "../../core/types";
import { clientNameOf } from "../Client/domain";
import { invoiceStatus, isOwed } from "../Invoice/status";
import { amountsOf, formatMoney } from "../LineItem/amounts";
import { timeOfDay } from "../Schedule/mapView";
import { visitTitleOf } from "../Visit/domain";
import { followupsWith } from "./followups";

const DAY_MS = 86_400_000;

/** A record that the answer's text names, so that the app can link to it. */
const referenceTo = (record: Row, textRepresentation: string) => ({
	id: record.id,
	encodedId: record.id,
	type: record.__typename,
	textRepresentation,
});

/** "3 days late", "due today" or "due Jan 14". */
function dueDateInWords(dueDate: string, today: string): string {
	const daysLate = Math.round((Date.parse(today) - Date.parse(dueDate)) / DAY_MS);
	if (daysLate > 0) return `${daysLate} days late`;
	if (daysLate === 0) return "due today";
	const noon = new Date(`${dueDate}T12:00:00Z`);
	const date = noon.toLocaleDateString("en-US", {
		month: "short",
		day: "numeric",
		timeZone: "UTC",
	});
	return `due ${date}`;
}

interface UnpaidInvoice {
	invoice: Row;
	client: Row;
	balance: number;
}

/** The earliest due date first. */
function findUnpaidInvoices({ db, now }: Context): UnpaidInvoice[] {
	return db
		.all("Invoice")
		.filter((invoice) => isOwed(invoice, db) && invoiceStatus(invoice, db, now) !== "PAID")
		.sort((one, other) => one.dueDate.localeCompare(other.dueDate))
		.map((invoice) => ({
			invoice,
			client: db.getOrThrow("Client", invoice.clientId),
			balance: amountsOf(db, invoice).invoiceBalance,
		}));
}

/** Lists the clients who owe the business money, with links to the invoices and clients. */
export function answerAboutUnpaidInvoices(context: Context): Fields {
	if (!canRead({ __typename: "Invoice" }, context))
		return { response: "You don't have permission to see invoices." };
	const { db, now } = context;
	const today = dateInDays(now, 0);
	const unpaidInvoices = findUnpaidInvoices(context);
	const [earliest] = unpaidInvoices;
	if (!earliest) return { response: "Nobody owes you money. **Well done!**" };

	const total = unpaidInvoices.reduce((sum, { balance }) => sum + balance, 0);
	const clientCount = new Set(unpaidInvoices.map(({ client }) => client)).size;
	const clients = clientCount === 1 ? "One client owes" : `${clientCount} clients owe`;
	const lateCount = unpaidInvoices.filter(({ invoice }) => invoice.dueDate < today).length;
	const lateInvoices = lateCount === 1 ? "One is" : `${lateCount} are`;
	const lines = unpaidInvoices.map(({ invoice, client, balance }) => {
		// With non-breaking spaces, a number stays on the same line as its unit.
		const dueDate = dueDateInWords(invoice.dueDate, today).replaceAll(" ", "\u00A0");
		return `- Invoice #${invoice.invoiceNumber} for ${clientNameOf(client)}: ${formatMoney(balance, db)}, ${dueDate}`;
	});
	const [firstName] = clientNameOf(earliest.client).split(" ");
	return {
		response: [
			`**${clients} you ${formatMoney(total, db)}.** ${lateInvoices} late:`,
			lines.join("\n"),
			`${firstName} usually pays within nine days, so a short reminder may be enough.`,
		].join("\n\n"),
		referencedObjects: unpaidInvoices.flatMap(({ invoice, client }) => [
			referenceTo(invoice, `Invoice #${invoice.invoiceNumber}`),
			referenceTo(client, clientNameOf(client)),
		]),
		followups: followupsWith(
			`Write a reminder to ${firstName}`,
			"Show me a picture of my income",
			"Who paid late this year?",
		),
	};
}

/** The user's visits of today, in their order. */
function visitsOfToday({ db, me, now }: Context): Row[] {
	const { start, end } = dayOf(now);
	return db
		.all("Visit")
		.filter(({ startAt }) => startAt >= start && startAt < end)
		.filter(({ assignedUserIds }) => assignedUserIds?.includes(me.id))
		.sort((one, other) => one.startAt.localeCompare(other.startAt));
}

export function answerAboutToday(context: Context): Fields {
	const { db, now } = context;
	const visits = visitsOfToday(context);
	const count = visits.length === 1 ? "one visit" : `${visits.length || "no"} visits`;
	const lines = visits.map(
		(visit, index) => `${index + 1}. ${timeOfDay(visit, now)}: ${visitTitleOf(visit, db)}`,
	);
	return {
		response: `You have **${count}** today.\n\n${lines.join("\n")}`.trim(),
		explanation: {
			__typename: "AiAssistantQuestionInterpretation",
			body: "Your visits today",
			boilerplate:
				"I took it as a question about today's schedule. Ask again in other words if I was wrong.",
		},
		followups: followupsWith("Who still owes me money?"),
	};
}
