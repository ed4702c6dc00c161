import type { Page } from "@playwright/test";
import { signedInStorage } from "./session";
import { button, expect, openScreen, test } from "./walk";

/** `ROUNDS=50 SEED=7 npm run e2e -- simultaneousChanges`: two people make a hundred other changes. */
const ROUNDS = Number(process.env.ROUNDS ?? 5);
const SEED = Number(process.env.SEED ?? 1);

function createRandom(state: number) {
	return (below: number): number => {
		state = (state * 1_103_515_245 + 12_345) % 2 ** 31;
		return Math.floor((state / 2 ** 31) * below);
	};
}

const openTab = (page: Page, name: string) =>
	page.getByRole("tab", { name, exact: true }).filter({ visible: true }).last().click();

/** A form of the job: where to open it, and the field to change. */
interface FormField {
	record: "visit" | "job" | "line" | "note";
	field: string;
	screen: "VisitView" | "JobView";
	tab: string;
	open: (page: Page) => Promise<unknown>;
	/** The label of the text box. Without it, the form ticks or unticks a team member. */
	label?: string;
	isNumber?: boolean;
	/** A long text: it may not be overwritten without a question. */
	isLong?: boolean;
	save?: string;
}
const lineItemForm = {
	record: "line",
	screen: "JobView",
	tab: "Job",
	open: (page: Page) => button(page, / × \$/).click(),
} as const;
const formFields: FormField[] = [
	{
		record: "visit",
		field: "title",
		screen: "VisitView",
		tab: "Details",
		open: (page) =>
			page.getByTestId("visit-title-action-item").filter({ visible: true }).last().click(),
		label: "Visit title",
	},
	{
		record: "visit",
		field: "instructions",
		screen: "VisitView",
		tab: "Visit",
		open: (page) => button(page, /^Instructions/).click(),
		label: "Instructions",
		isLong: true,
	},
	{
		record: "visit",
		field: "assignedUserIds",
		screen: "VisitView",
		tab: "Visit",
		open: (page) => button(page, /^Team/).click(),
		save: "Save Team",
	},
	{ ...lineItemForm, field: "name", label: "Name" },
	{ ...lineItemForm, field: "description", label: "Description" },
	{ ...lineItemForm, field: "unitPrice", label: "Unit price", isNumber: true },
	{ ...lineItemForm, field: "quantity", label: "Quantity", isNumber: true },
	{
		record: "job",
		field: "title",
		screen: "JobView",
		tab: "Job",
		open: (page) => page.getByText("Job number").last().click(),
		label: "Job title",
		save: "Save Details",
	},
	{
		record: "note",
		field: "message",
		screen: "JobView",
		tab: "Notes",
		open: (page) => button(page, /^Ben Achterberg.*Edit/).click(),
		label: "Write a note to your team",
		isLong: true,
	},
];
const teamMembers = ["Dana Whitehorse", "Lucía Fernández", "Ben Achterberg", "Tom Lindqvist"];

type Value = string | number | string[];

test("if two people change one job at the same time, each field has the last change and no text is lost unseen", async ({
	page,
	browser,
	baseURL,
	business,
}) => {
	test.setTimeout(60_000 + ROUNDS * 30_000);
	page.setDefaultTimeout(15_000);
	const randomBelow = createRandom(SEED);
	const loadRecords = async (type: string) => business.control("records", { type });
	const users: { id: string; name: { full: string } }[] = await loadRecords("User");
	const userId = (wanted: string) => users.find(({ name }) => name.full === wanted)?.id ?? "";
	const visit = (await loadRecords("Visit")).find(
		({ isComplete }: { isComplete: boolean }) => !isComplete,
	);
	const line = (await loadRecords("JobLineItem")).find(
		({ jobId }: { jobId: string }) => jobId === visit.jobId,
	);
	const note = await business.control("create", {
		type: "JobNote",
		fields: {
			ownerId: visit.jobId,
			message: "Key under the pot",
			createdAt: new Date().toISOString(),
			createdById: userId("Ben Achterberg"),
			linkedTo: {},
			fileAttachments: [],
		},
	});
	const ids = { visit: visit.id, job: visit.jobId, line: line.id, note: note.id };
	const loadStoredValue = async ({ record, field }: FormField): Promise<Value> =>
		(await business.control("records", { id: ids[record] }))[field];

	const colleagueContext = await browser.newContext({
		baseURL,
		viewport: page.viewportSize(),
		storageState: await signedInStorage(baseURL ?? "", business.email("tom")),
	});
	colleagueContext.setDefaultTimeout(15_000);
	const phones = [page, await colleagueContext.newPage()];
	for (const phone of phones) await phone.goto("/");

	interface Change {
		formField: FormField;
		value: Value;
		/** The texts that the user has seen, and so may replace. */
		seenTexts?: string[];
		isAdded?: boolean;
	}

	/** Opens a form and changes its field, but doesn't save it yet. */
	async function beginChange(phone: Page, formField: FormField, newText: string): Promise<Change> {
		await openScreen(
			phone,
			`${formField.screen} ${formField.screen === "VisitView" ? ids.visit : ids.job}`,
		);
		await openTab(phone, formField.tab);
		await formField.open(phone);
		if (!formField.label) {
			const name = teamMembers[randomBelow(teamMembers.length)] ?? "";
			const memberCheckbox = phone.getByRole("checkbox", { name });
			const isAdded = !(await memberCheckbox.isChecked());
			await memberCheckbox.click();
			return { formField, value: userId(name), isAdded };
		}
		const textField = phone
			.getByRole("textbox", { name: formField.label, exact: true })
			.filter({ visible: true })
			.last();
		const seenTexts = [await textField.inputValue()];
		const value = formField.isNumber ? 1 + randomBelow(500) : newText;
		await textField.fill(String(value));
		return { formField, value, seenTexts };
	}

	/** Saves the change, and answers the form's questions. */
	async function saveChange(phone: Page, change: Change): Promise<void> {
		const label = change.formField.save ?? "Save";
		await phone.waitForTimeout(randomBelow(3) * 40);
		await button(phone, label).click();
		const question = phone.getByText(/Somebody else has (changed|deleted) this text/);
		await expect(question.or(phone.getByRole("tablist").first()).first()).toBeVisible();
		while (await question.isVisible()) {
			change.seenTexts = await phone.getByText(/^(Text|Key) .*/).allTextContents();
			// The time that a user needs to read the question.
			await phone.waitForTimeout(2500);
			await button(phone, "Save mine").click();
			// Waits for another question, which appears if the text has changed meanwhile.
			await phone.waitForTimeout(700);
		}
		await expect(button(phone, label)).toBeHidden();
	}

	const expectedValues = new Map(
		await Promise.all(
			formFields.map(
				async (formField) => [formField, await loadStoredValue(formField)] as [FormField, Value],
			),
		),
	);
	let simultaneousTextCount = 0;
	for (let round = 0; round < ROUNDS; round++) {
		// Half of the time, both have the same form open.
		const first = formFields[randomBelow(formFields.length)] as FormField;
		const second = randomBelow(2)
			? first
			: (formFields[randomBelow(formFields.length)] as FormField);
		const changes = [
			await beginChange(phones[0] as Page, first, `Text ${round} of Maya`),
			await beginChange(phones[1] as Page, second, `Text ${round} of Tom`),
		];
		const since = new Date().toISOString();
		await Promise.all(changes.map((change, at) => saveChange(phones[at] as Page, change)));
		// Teams that were saved at the same moment are merged a little later. Nobody types as fast as this walk: a second
		// change of a text within two seconds also counts as simultaneous.
		await page.waitForTimeout(3000);

		const log: { at: string; user: string; operation: string }[] = await business.control("log");
		const savedChanges = log.filter(({ at, operation }) => at >= since && /Edit/.test(operation));
		for (const { user } of savedChanges) {
			const at = user.startsWith("tom") ? 1 : 0;
			const { formField, value, seenTexts, isAdded } = changes[at] as Change;
			const valueBefore = expectedValues.get(formField) as Value;
			if (formField.isLong && !seenTexts?.includes(valueBefore as string)) {
				// Both had checked before either save arrived: the first one's author is told.
				const overwrittenPage = phones[1 - at] as Page;
				await expect(overwrittenPage.getByText(`Yours was:\n“${valueBefore}”`)).toBeVisible({
					timeout: 20_000,
				});
				await button(overwrittenPage, "OK").click();
				simultaneousTextCount++;
			}
			if (isAdded === undefined) expectedValues.set(formField, value);
			else {
				const others = (valueBefore as string[]).filter((id) => id !== value);
				expectedValues.set(formField, isAdded ? [...others, value as string] : others);
			}
		}
		const sorted = (one: Value) => (Array.isArray(one) ? [...one].sort() : one);
		for (const [formField, value] of expectedValues)
			expect(
				sorted(await loadStoredValue(formField)),
				`seed ${SEED}, round ${round}: ${formField.record} ${formField.field}\n${JSON.stringify(changes)}`,
			).toEqual(sorted(value));
	}
	console.log(
		`seed ${SEED}: ${ROUNDS * 2} changes, ${simultaneousTextCount} texts saved at the same moment`,
	);
	await colleagueContext.close();
});
