/*
 * Checks that saving a form stores what the user changed and keeps what others changed in the same
 * record meanwhile. `business.control("update")` plays the colleague, changing the record behind
 * the open page. For the forms in `editForms`, `checkForm` alters the other fields before and
 * while the form is open, saves one change and compares the stored record path by path. The tests
 * after it play single cases by hand: a text rewritten by two people, a note restored from a
 * draft, and a job made from a request whose price changes.
 */
import { isDeepStrictEqual } from "node:util";
import type { Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import {
	buttonOrTab,
	type EditForm,
	editForms,
	findRecords,
	type Row,
	showRecord,
} from "./editForms";
import { type Business, expect, openScreen, test } from "./walk";

/** Fields that nobody types: they identify or place a record, or the service computes them. */
const FIELDS_THAT_NOBODY_TYPES =
	/^(id|key|__typename|uuid|label|unit|type|status|source|raw|ticking|dropdownOptions|valueDropdown|phones|emails|geoStatus|coordinates|previewUrl|category|invoiceNumber|jobNumber|quoteNumber|street|address|country|province|is[A-Z].*|.*(Ids?|Status|Type|Method|At|Schedule)|allDay|overrideOrder|arrivalWindow|signature|sourceAttribution|taxable)$/;

/** Fields that the service updates whenever the rest changes. */
const FIELDS_THAT_THE_SERVICE_COMPUTES = /\b(updatedAt|address|street)$/;

/** Changes every text, number and switch that a colleague could change, except for `ownFields`, which the form changes. */
function changeValues(value: unknown, round: number, ownFields: string[], path = ""): unknown {
	// The pattern is tested against the last part of the path, "valueText" for
	// "customFields.0.valueText", while `ownFields` are compared with the whole path.
	const name = path.split(".").at(-1) ?? "";
	// Returns an object or list whole, so nothing below a skipped field changes either.
	if (FIELDS_THAT_NOBODY_TYPES.test(name) || ownFields.includes(path)) return value;
	// Web addresses and data URLs stay usable. Other texts grow with the rounds, as each round
	// reads the stored record: "Gate" becomes "Gate 1", then "Gate 1 2", then "Gate 1 2 3".
	if (typeof value === "string") return /^(https?|data):/.test(value) ? value : `${value} ${round}`;
	if (typeof value === "number") return value + 1;
	// Changes a switch only once, since a second change would restore its value.
	if (typeof value === "boolean") return round === 1 ? !value : value;
	// Lists keep their length and order; the index becomes a part of the path.
	if (Array.isArray(value))
		return value.map((one, at) => changeValues(one, round, ownFields, `${path}.${at}`));
	// Null has the type "object" too, so it must be returned before `Object.entries`, which would
	// throw on it.
	if (!value || typeof value !== "object") return value;
	const parts = Object.entries(value);
	return Object.fromEntries(
		parts.map(([key, one]) => [
			key,
			changeValues(one, round, ownFields, path ? `${path}.${key}` : key),
		]),
	);
}

/** All fields by path, such as "paymentSettings.allowTips" and "customFields.0.valueText". */
const fieldsOf = (value: unknown, path = ""): [string, unknown][] =>
	value && typeof value === "object" && !(Array.isArray(value) && typeof value[0] !== "object")
		? Object.entries(value).flatMap(([key, one]) => fieldsOf(one, path ? `${path}.${key}` : key))
		: [[path, value]];

/** A colleague edits the same record before and while the form is open, on a slow connection. */
async function checkForm(form: EditForm, page: Page, business: Business) {
	// The screen is opened for one record and the form edits another or the same: `showRecord`
	// gets the first, while loads and updates use `id`.
	const { shown: shownRecord, id } = await findRecords(business, form);
	const loadRecord = (): Promise<Row> => business.control("records", { id });
	// The paths that the form itself will change. The colleague leaves them alone, so that a
	// difference found at the end can't come from both sides changing one field.
	const ownFields = Object.keys(form.expectedFields(await loadRecord()));
	async function changeOtherFields(round: number) {
		const record = await loadRecord();
		// A form can name the top-level fields that a colleague changes; otherwise the whole
		// record is gone through.
		const parts = form.colleagueFields ?? Object.keys(record);
		const changedFields = parts.map((part) => [
			part,
			changeValues(record[part], round, ownFields, part),
		]);
		// The form's own `colleagueChanges` are spread last and replace generated values of the
		// same name.
		const fields = { ...Object.fromEntries(changedFields), ...form.colleagueChanges?.(record) };
		await business.control("update", { id, fields });
	}
	const saveButton = buttonOrTab(page, form.saveButton);
	/** The form begins with the cached record, and the newer answer comes late. */
	async function openOnSlowLine() {
		await business.control("fail", { operation: "*", kind: "delay", ms: 600 });
		await showRecord(page, form, shownRecord);
		for (const name of form.pressToOpen) await buttonOrTab(page, name).click();
		await expect(saveButton).toBeVisible();
		// Well beyond the delay of 600 ms, so the late answer arrives while the form is already
		// open.
		await page.waitForTimeout(1500);
		await business.control("heal");
	}

	await page.goto("/");
	// A first visit at full speed puts the record into the cache. Without it, the slow opening
	// would have no older record to begin with.
	await showRecord(page, form, shownRecord);
	await expect(
		form.pressToOpen[0] ? buttonOrTab(page, form.pressToOpen[0]) : saveButton,
	).toBeVisible();

	await changeOtherFields(1);
	await openOnSlowLine();
	// Nothing was changed here, so the form closes without a question.
	await buttonOrTab(page, /^(Close|Back)$/).click();
	await expect(saveButton).toBeHidden();

	await changeOtherFields(2);
	await openOnSlowLine();
	// Made after the form has loaded, so the form can't know these values. If it sent back its
	// whole copy, a text would return from "Gate 1 2 3" to "Gate 1 2".
	await changeOtherFields(3);
	// Taken after the last change by the colleague and before the save, so it holds what has to
	// survive.
	const recordBeforeSave = await loadRecord();
	await form.changeField(page);
	await saveButton.click();
	await expect(saveButton).toBeHidden();

	const savedFields = Object.fromEntries(fieldsOf(await loadRecord()));
	const expectedFields = fieldsOf(recordBeforeSave).filter(
		([path]) => !FIELDS_THAT_THE_SERVICE_COMPUTES.test(path),
	);
	// The form's expected values come second and replace the old ones at the same path. A path
	// that the save has removed reads as undefined and is reported, while paths that the save has
	// added aren't looked at.
	const differences = Object.entries({
		...Object.fromEntries(expectedFields),
		...form.expectedFields(recordBeforeSave),
	})
		.filter(([path, value]) => !isDeepStrictEqual(savedFields[path], value))
		.map(([path, value]) => ({ path, expected: value, is: savedFields[path] }));
	// Comparing the list with an empty one makes a failure print the differing paths together with
	// both values.
	expect(differences).toEqual([]);
}

for (const [route, form] of Object.entries(editForms))
	test.describe(route, () => {
		test.use({ businessType: form.size ?? "usual", person: form.person ?? "maya" });
		test("saves what was changed, and leaves what colleagues change", ({ page, business }) =>
			checkForm(form, page, business));
	});

test("if two people have rewritten a text, the second one sees both and chooses", async ({
	page,
	business,
}) => {
	const visits: Row[] = await business.control("records", { type: "Visit" });
	const { id } = visits.find(({ isComplete }) => !isComplete);
	const changeInstructions = (instructions: string) =>
		business.control("update", { id, fields: { instructions } });
	const loadInstructions = async () => (await business.control("records", { id })).instructions;
	const field = page.getByRole("textbox", { name: "Instructions" });
	// The visit's own screen, behind the form, shows it too.
	const colleaguesText = (text: string) => page.getByText(text, { exact: true }).last();
	// The common starting text. It must be stored before the page loads, since both people's edits
	// build on it.
	await changeInstructions("Mow the lawn.");
	await page.goto("/");
	await openScreen(page, `VisitView ${id}`);
	await buttonOrTab(page, "Instructions").click();
	await field.fill("Mow the lawn. Mind the dog.");
	// Builds on the starting text, not on the user's sentence, so each version lacks the other's
	// addition.
	await changeInstructions("Mow the lawn. The gate sticks.");
	await buttonOrTab(page, "Save").click();
	await expect(colleaguesText("Mow the lawn. The gate sticks.")).toBeVisible();
	// The first save must ask and not write.
	expect(await loadInstructions()).toBe("Mow the lawn. The gate sticks.");

	// Merges both additions into the common start: "The gate sticks." from the colleague, then
	// "Mind the dog." from the user.
	await buttonOrTab(page, "Use both").click();
	await expect(field).toHaveValue("Mow the lawn. The gate sticks. Mind the dog.");
	// A further change after the question was answered. The next save has to notice it and ask
	// again, as the earlier choice was made about another text.
	await changeInstructions("Mow only the front.");
	await buttonOrTab(page, "Save").click();
	await expect(colleaguesText("Mow only the front.")).toBeVisible();
	await buttonOrTab(page, "Save mine").click();
	await expect(field).toBeHidden();
	// "Save mine" replaces the colleague's latest text, so nothing of "Mow only the front."
	// remains.
	expect(await loadInstructions()).toBe("Mow the lawn. The gate sticks. Mind the dog.");
});

test("a restored edit of a note saves only what was written in it", async ({ page, business }) => {
	const clients: Row[] = await business.control("records", { type: "Client" });
	const client = clients.find(({ lastName }) => lastName === "Bloom");
	const notes: Row[] = await business.control("records", { type: "ClientNote" });
	const { id, linkedTo } = notes.find(
		({ ownerId, createdById }) => ownerId === client.id && createdById === idOf("User", "tom"),
	);
	const openNoteEditor = async () => {
		await openScreen(page, `ClientView ${client.id}`);
		await buttonOrTab(page, "Notes").click();
		await buttonOrTab(page, /^Tom Lindqvist.*Edit/).click();
	};
	const field = page.getByRole("textbox").filter({ visible: true }).last();
	await page.goto("/");
	await openNoteEditor();
	await field.fill("Water the roses");
	// Long enough for the draft to be stored.
	await page.waitForTimeout(600);
	// Changes another field of the note while the user's text exists as a draft.
	await business.control("update", { id, fields: { linkedTo: { ...linkedTo, jobs: false } } });
	// The reload drops what the page held in memory, so the text has to come back from the stored
	// draft.
	await page.reload();
	await openNoteEditor();
	await expect(field).toHaveValue("Water the roses");
	await buttonOrTab(page, "Save").click();
	await expect(buttonOrTab(page, "Save")).toBeHidden();
	// Had the draft brought back the whole note, `jobs` would have its earlier value again.
	expect(await business.control("records", { id })).toMatchObject({
		message: "Water the roses",
		linkedTo: { ...linkedTo, jobs: false },
	});
});

test("a job made from a request has the lines and prices that the request has by now", async ({
	page,
	business,
}) => {
	const requests: Row[] = await business.control("records", { type: "Request" });
	const { id } = requests.find(({ title }) => /^Monthly/.test(title));
	const lines: Row[] = await business.control("records", { type: "RequestLineItem" });
	const line = lines.find(({ requestId }) => requestId === id);
	await page.goto("/");
	await openScreen(page, `RequestView ${id}`);
	await buttonOrTab(page, "Convert to Job").click();
	// Waits until the old price is on screen, so that the change below comes after the form has
	// loaded it.
	await expect(page.getByText("$260.00").filter({ visible: true }).last()).toBeVisible();
	await business.control("update", { id: line.id, fields: { unitPrice: 142.5 } });
	await buttonOrTab(page, "Save").click();
	await buttonOrTab(page, "Confirm").click();
	await expect(buttonOrTab(page, "Save")).toBeHidden();
	const jobLines: Row[] = await business.control("records", { type: "JobLineItem" });
	// The new job's line is expected at the end of the list, with the changed price and not the
	// one the form first showed.
	expect(jobLines.at(-1)).toMatchObject({ name: line.name, unitPrice: 142.5 });
});
