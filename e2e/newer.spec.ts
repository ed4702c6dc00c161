/*
 * Opens the app's screens while the service returns unfamiliar or null values, and fails if one of
 * them logs an error or shows a failure text. The screens come from patterns run over the source
 * text of the route files, so a route is found only if it is written in the form that the pattern
 * expects. Screens that can't be opened directly are reached from another one by pressing buttons.
 * Both groups of tests gather their faults in one list and compare it at the end, so a logged
 * error doesn't keep the remaining screens from being visited.
 */
import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { buttonOrTab, type EditForm, editForms, type Row, showRecord } from "./editForms";
import { type Business, expect, openScreen, test } from "./walk";

/* The service is updated every week, but the app on a phone may be months old. Every screen has to open while the
  service returns types and values that the app doesn't know ("kinds"), or null wherever it may ("nulls"). */

const readRoutesFile = (name: string) => readFileSync(`src/navigation/routes/${name}.ts`, "utf8");
/**
 * Gives the two captured groups of each match as a pair, which can go straight into a Map. Reading
 * the text avoids importing the app's own modules into the test.
 */
const findNames = (name: string, pattern: RegExp) =>
	[...readRoutesFile(name).matchAll(pattern)].map(
		([, first = "", second = ""]) => [first, second] as const,
	);
const routes = new Map(findNames("names", /const (\w+) =\s*"(\w+)"/g));
const recordParams = new Map(findNames("recordScreens", /\[names\.(\w+)\]: "(\w+)"/g));

const recordTypeByName: Record<string, string> = {
	sessionId: "AiReceptionistSession",
	transactionId: "MoneyManagementTransaction",
	balanceAdjustmentId: "PaymentRecord",
	TASK_VIEW_ROUTE: "Task",
	SMS_CONVERSATION_ROUTE: "Conversation",
};
/** The type of the record that a screen shows, if any. */
function recordTypeOf(constant: string): string | undefined {
	// A name in the table wins, first by screen and then by parameter. Otherwise the type follows
	// from the parameter: "clientId" becomes "ClientId" and then "Client". Screens without a
	// parameter give undefined.
	const parameterName = recordParams.get(constant);
	return (
		parameterName &&
		(recordTypeByName[constant] ??
			recordTypeByName[parameterName] ??
			parameterName.replace(/^./, (a) => a.toUpperCase()).replace(/Id$/, ""))
	);
}

/** These screens need more than an id from the previous screen. */
const NEEDS_OTHER_PARAMETERS =
	/^(NotesListView|ContactSelect|JobFormView|AddEmailAttachments|SendBySms|CardReaderPayment|TapToPayPayment|SignatureInput|\w+Webview)$/;
/** For signed-out users, and for those with other tabs. */
const FOR_OTHER_USERS = /^\s*"(signIn|joining|posTabs|posHome|flat\w+)"/;
/**
 * The groups are tested while they are still the raw text between the brackets, so the pattern
 * looks only at the first group of a screen.
 */
const screens = findNames("screenGroups", /\[names\.(\w+)\]: \[([^\]]*)\]/g)
	.filter(([, screenGroups]) => !FOR_OTHER_USERS.test(screenGroups))
	.map(([constant]) => ({ name: routes.get(constant) ?? constant, type: recordTypeOf(constant) }))
	.filter(({ name }) => !NEEDS_OTHER_PARAMETERS.test(name));

type PathToScreen = Pick<EditForm, "startScreen" | "pressToOpen">;
const visitScreen: PathToScreen["startScreen"] = ["VisitView", "Visit", (one) => !one.isComplete];
const invoiceScreen: PathToScreen["startScreen"] = [
	"InvoiceView",
	"Invoice",
	(one) => one.invoiceNumber === "1021",
];
const clientScreen: PathToScreen["startScreen"] = [
	"ClientView",
	"Client",
	(one) => /^Northgate/.test(one.companyName),
];
/** Screens that open only from another one. */
const screensOpenedFromOthers: Record<string, PathToScreen> = {
	...Object.fromEntries(Object.entries(editForms).filter(([, form]) => !form.size)),
	NotesListView: { startScreen: clientScreen, pressToOpen: ["Notes", "View All"] },
	// The authors of these notes are unknown.
	NoteUpsert: { startScreen: clientScreen, pressToOpen: ["Notes", /Edit$/] },
	JobFormView: { startScreen: visitScreen, pressToOpen: [/^Site safety checklist/] },
	"the payment's overlay": { startScreen: invoiceScreen, pressToOpen: ["Collect Payment"] },
};

const FAILURE_TEXT = /Something went wrong|could not load|an error has occurred/i;

/** All errors that the screens have logged or shown, by screen. */
function recordFaults(page: Page) {
	const faults: string[] = [];
	let currentScreen = "";
	// A failed request alone is not a fault, since the browser logs it even when the screen copes
	// with it.
	page.on("console", (message) => {
		const text = message.text();
		if (message.type() === "error" && !/Failed to load resource/.test(text))
			faults.push(`${currentScreen}: ${text.slice(0, 300)}`);
	});
	return {
		faults,
		async look(name: string, open: () => Promise<unknown>) {
			// Set before the screen opens, so that errors logged during opening are listed under
			// its name.
			currentScreen = name;
			await open();
			// Leaves time for errors that come just after opening; a later one would be listed
			// under the next screen.
			await page.waitForTimeout(400);
			if (await page.getByText(FAILURE_TEXT).filter({ visible: true }).count())
				faults.push(`${name} failed`);
		},
	};
}

const recordsOf = (business: Business, type: string): Promise<Row[]> =>
	business.control("records", { type });

const PART_COUNT = 4;
for (const newer of ["kinds", "nulls"])
	for (let partIndex = 0; partIndex < PART_COUNT; partIndex++)
		test(`every screen opens with a service that is newer: ${newer}, ${partIndex + 1} of ${PART_COUNT}`, async ({
			page,
			business,
		}) => {
			test.setTimeout(300_000);
			await business.control("set", { newer });
			const { faults, look } = recordFaults(page);
			await page.goto("/");
			// Deals the screens out in turn: the first part takes those at 0, 4, 8 and so on, so
			// that each screen belongs to exactly one part.
			for (const { name, type } of screens.filter((_, at) => at % PART_COUNT === partIndex)) {
				// Without a type, or without a record of that type, the screen is opened by its
				// name alone.
				const [record] = type ? await recordsOf(business, type) : [];
				await look(name, () => openScreen(page, record ? `${name} ${record.id}` : name));
			}
			expect(faults).toEqual([]);
		});

for (let partIndex = 0; partIndex < PART_COUNT; partIndex++)
	test(`what opens from other screens does so too, ${partIndex + 1} of ${PART_COUNT}`, async ({
		page,
		business,
	}) => {
		test.setTimeout(300_000);
		await business.control("set", { newer: "kinds" });
		const { faults, look } = recordFaults(page);
		for (const [name, { startScreen, pressToOpen }] of Object.entries(
			screensOpenedFromOthers,
		).filter((_, at) => at % PART_COUNT === partIndex)) {
			const [, type, isMeantRecord] = startScreen;
			const record = (await recordsOf(business, type)).find((one) => isMeantRecord(one, one));
			// Each path starts from a fresh load, so that nothing left open by the previous one is
			// in the way.
			await page.goto("/");
			await look(name, async () => {
				await showRecord(page, { startScreen }, record);
				for (const buttonName of pressToOpen)
					await buttonOrTab(page, buttonName).click({ timeout: 15_000 });
			});
		}
		expect(faults).toEqual([]);
	});
