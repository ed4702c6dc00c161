import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { button, type EditForm, editForms, type Row, showRecord } from "./editForms";
import { type Business, expect, openScreen, test } from "./walk";

/* The service is updated every week, but the app on a phone may be months old. Every screen has to open while the
  service returns types and values that the app doesn't know ("kinds"), or null wherever it may ("nulls"). */

const source = (name: string) => readFileSync(`src/navigation/routes/${name}.ts`, "utf8");
const found = (name: string, pattern: RegExp) =>
	[...source(name).matchAll(pattern)].map(
		([, first = "", second = ""]) => [first, second] as const,
	);
const routes = new Map(found("names", /const (\w+) =\s*"(\w+)"/g));
const recordParams = new Map(found("recordScreens", /\[names\.(\w+)\]: "(\w+)"/g));

const kindOf: Record<string, string> = {
	sessionId: "AiReceptionistSession",
	transactionId: "MoneyManagementTransaction",
	balanceAdjustmentId: "PaymentRecord",
	TASK_VIEW_ROUTE: "Task",
	SMS_CONVERSATION_ROUTE: "Conversation",
};
/** The type of the record that a screen shows, if any. */
function recordOf(constant: string): string | undefined {
	const param = recordParams.get(constant);
	return (
		param &&
		(kindOf[constant] ??
			kindOf[param] ??
			param.replace(/^./, (a) => a.toUpperCase()).replace(/Id$/, ""))
	);
}

/** These screens need more than an id from the previous screen. */
const HANDED_OVER =
	/^(NotesListView|ContactSelect|JobFormView|AddEmailAttachments|SendBySms|CardReaderPayment|TapToPayPayment|SignatureInput|\w+Webview)$/;
/** For signed-out users, and for those with other tabs. */
const ELSEWHERE = /^\s*"(signIn|joining|posTabs|posHome|flat\w+)"/;
const screens = found("screenGroups", /\[names\.(\w+)\]: \[([^\]]*)\]/g)
	.filter(([, places]) => !ELSEWHERE.test(places))
	.map(([constant]) => ({ name: routes.get(constant) ?? constant, type: recordOf(constant) }))
	.filter(({ name }) => !HANDED_OVER.test(name));

type Way = Pick<EditForm, "on" | "open">;
const visit: Way["on"] = ["VisitView", "Visit", (one) => !one.isComplete];
const invoice: Way["on"] = ["InvoiceView", "Invoice", (one) => one.invoiceNumber === "1021"];
const client: Way["on"] = ["ClientView", "Client", (one) => /^Northgate/.test(one.companyName)];
/** Screens that open only from another one. */
const ways: Record<string, Way> = {
	...Object.fromEntries(Object.entries(editForms).filter(([, form]) => !form.size)),
	NotesListView: { on: client, open: ["Notes", "View All"] },
	// The authors of these notes are unknown.
	NoteUpsert: { on: client, open: ["Notes", /Edit$/] },
	JobFormView: { on: visit, open: [/^Site safety checklist/] },
	"the payment's overlay": { on: invoice, open: ["Collect Payment"] },
};

const FAILED = /Something went wrong|could not load|an error has occurred/i;

/** All errors that the screens have logged or shown, by screen. */
function watch(page: Page) {
	const faults: string[] = [];
	let shown = "";
	page.on("console", (message) => {
		const text = message.text();
		if (message.type() === "error" && !/Failed to load resource/.test(text))
			faults.push(`${shown}: ${text.slice(0, 300)}`);
	});
	return {
		faults,
		async look(name: string, open: () => Promise<unknown>) {
			shown = name;
			await open();
			await page.waitForTimeout(400);
			if (await page.getByText(FAILED).filter({ visible: true }).count())
				faults.push(`${name} failed`);
		},
	};
}

const recordsOf = (business: Business, type: string): Promise<Row[]> =>
	business.tell("records", { type });

const PARTS = 4;
for (const newer of ["kinds", "nulls"])
	for (let part = 0; part < PARTS; part++)
		test(`every screen opens with a service that is newer: ${newer}, ${part + 1} of ${PARTS}`, async ({
			page,
			business,
		}) => {
			test.setTimeout(300_000);
			await business.tell("set", { newer });
			const { faults, look } = watch(page);
			await page.goto("/");
			for (const { name, type } of screens.filter((_, at) => at % PARTS === part)) {
				const [record] = type ? await recordsOf(business, type) : [];
				await look(name, () => openScreen(page, record ? `${name} ${record.id}` : name));
			}
			expect(faults).toEqual([]);
		});

for (let part = 0; part < PARTS; part++)
	test(`what opens from other screens does so too, ${part + 1} of ${PARTS}`, async ({
		page,
		business,
	}) => {
		test.setTimeout(300_000);
		await business.tell("set", { newer: "kinds" });
		const { faults, look } = watch(page);
		for (const [name, { on, open }] of Object.entries(ways).filter(
			(_, at) => at % PARTS === part,
		)) {
			const [, type, which] = on;
			const record = (await recordsOf(business, type)).find((one) => which(one, one));
			await page.goto("/");
			await look(name, async () => {
				await showRecord(page, { on }, record);
				for (const next of open) await button(page, next).click({ timeout: 15_000 });
			});
		}
		expect(faults).toEqual([]);
	});
