import { isDeepStrictEqual } from "node:util";
import type { Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { button, type EditForm, editForms, findRecords, type Row, showRecord } from "./editForms";
import { type Business, expect, openScreen, test } from "./walk";

/** Fields that nobody types: they identify or place a record, or the service computes them. */
const GIVEN =
	/^(id|key|__typename|uuid|label|unit|type|status|source|raw|ticking|dropdownOptions|valueDropdown|phones|emails|geoStatus|coordinates|previewUrl|category|invoiceNumber|jobNumber|quoteNumber|street|address|country|province|is[A-Z].*|.*(Ids?|Status|Type|Method|At|Schedule)|allDay|overrideOrder|arrivalWindow|signature|sourceAttribution|taxable)$/;

/** Fields that the service updates whenever the rest changes. */
const WORKED_OUT = /\b(updatedAt|address|street)$/;

/** Changes every text, number and switch that a colleague could change, except for `mine`, which the form changes. */
function otherwise(value: unknown, round: number, mine: string[], path = ""): unknown {
	const name = path.split(".").at(-1) ?? "";
	if (GIVEN.test(name) || mine.includes(path)) return value;
	if (typeof value === "string") return /^(https?|data):/.test(value) ? value : `${value} ${round}`;
	if (typeof value === "number") return value + 1;
	// Changes a switch only once, since a second change would restore its value.
	if (typeof value === "boolean") return round === 1 ? !value : value;
	if (Array.isArray(value))
		return value.map((one, at) => otherwise(one, round, mine, `${path}.${at}`));
	if (!value || typeof value !== "object") return value;
	const parts = Object.entries(value);
	return Object.fromEntries(
		parts.map(([key, one]) => [key, otherwise(one, round, mine, path ? `${path}.${key}` : key)]),
	);
}

/** All fields by path, such as "paymentSettings.allowTips" and "customFields.0.valueText". */
const fieldsOf = (value: unknown, path = ""): [string, unknown][] =>
	value && typeof value === "object" && !(Array.isArray(value) && typeof value[0] !== "object")
		? Object.entries(value).flatMap(([key, one]) => fieldsOf(one, path ? `${path}.${key}` : key))
		: [[path, value]];

/** A colleague edits the same record before and while the form is open, on a slow connection. */
async function walkThrough(form: EditForm, page: Page, business: Business) {
	const { shown, id } = await findRecords(business, form);
	const read = (): Promise<Row> => business.tell("records", { id });
	const mine = Object.keys(form.sets(await read()));
	async function changeTheRest(round: number) {
		const record = await read();
		const parts = form.parts ?? Object.keys(record);
		const changed = parts.map((part) => [part, otherwise(record[part], round, mine, part)]);
		const fields = { ...Object.fromEntries(changed), ...form.theirs?.(record) };
		await business.tell("update", { id, fields });
	}
	const save = button(page, form.save);
	/** The form begins with the cached record, and the newer answer comes late. */
	async function openOnSlowLine() {
		await business.tell("fail", { operation: "*", kind: "delay", ms: 600 });
		await showRecord(page, form, shown);
		for (const name of form.open) await button(page, name).click();
		await expect(save).toBeVisible();
		await page.waitForTimeout(1500);
		await business.tell("heal");
	}

	await page.goto("/");
	await showRecord(page, form, shown);
	await expect(form.open[0] ? button(page, form.open[0]) : save).toBeVisible();

	await changeTheRest(1);
	await openOnSlowLine();
	// Nothing was changed here, so the form closes without a question.
	await button(page, /^(Close|Back)$/).click();
	await expect(save).toBeHidden();

	await changeTheRest(2);
	await openOnSlowLine();
	await changeTheRest(3);
	const theirs = await read();
	await form.change(page);
	await save.click();
	await expect(save).toBeHidden();

	const now = Object.fromEntries(fieldsOf(await read()));
	const kept = fieldsOf(theirs).filter(([path]) => !WORKED_OUT.test(path));
	const wrong = Object.entries({ ...Object.fromEntries(kept), ...form.sets(theirs) })
		.filter(([path, value]) => !isDeepStrictEqual(now[path], value))
		.map(([path, value]) => ({ path, expected: value, is: now[path] }));
	expect(wrong).toEqual([]);
}

for (const [route, form] of Object.entries(editForms))
	test.describe(route, () => {
		test.use({ size: form.size ?? "usual", person: form.person ?? "maya" });
		test("saves what was changed, and leaves what colleagues change", ({ page, business }) =>
			walkThrough(form, page, business));
	});

test("if two people have rewritten a text, the second one sees both and chooses", async ({
	page,
	business,
}) => {
	const visits: Row[] = await business.tell("records", { type: "Visit" });
	const { id } = visits.find(({ isComplete }) => !isComplete);
	const change = (instructions: string) =>
		business.tell("update", { id, fields: { instructions } });
	const read = async () => (await business.tell("records", { id })).instructions;
	const field = page.getByRole("textbox", { name: "Instructions" });
	// The visit's own screen, behind the form, shows it too.
	const theirs = (text: string) => page.getByText(text, { exact: true }).last();
	await change("Mow the lawn.");
	await page.goto("/");
	await openScreen(page, `VisitView ${id}`);
	await button(page, "Instructions").click();
	await field.fill("Mow the lawn. Mind the dog.");
	await change("Mow the lawn. The gate sticks.");
	await button(page, "Save").click();
	await expect(theirs("Mow the lawn. The gate sticks.")).toBeVisible();
	expect(await read()).toBe("Mow the lawn. The gate sticks.");

	await button(page, "Use both").click();
	await expect(field).toHaveValue("Mow the lawn. The gate sticks. Mind the dog.");
	await change("Mow only the front.");
	await button(page, "Save").click();
	await expect(theirs("Mow only the front.")).toBeVisible();
	await button(page, "Save mine").click();
	await expect(field).toBeHidden();
	expect(await read()).toBe("Mow the lawn. The gate sticks. Mind the dog.");
});

test("a restored edit of a note saves only what was written in it", async ({ page, business }) => {
	const clients: Row[] = await business.tell("records", { type: "Client" });
	const client = clients.find(({ lastName }) => lastName === "Bloom");
	const notes: Row[] = await business.tell("records", { type: "ClientNote" });
	const { id, linkedTo } = notes.find(
		({ ownerId, createdById }) => ownerId === client.id && createdById === idOf("User", "tom"),
	);
	const edit = async () => {
		await openScreen(page, `ClientView ${client.id}`);
		await button(page, "Notes").click();
		await button(page, /^Tom Lindqvist.*Edit/).click();
	};
	const field = page.getByRole("textbox").filter({ visible: true }).last();
	await page.goto("/");
	await edit();
	await field.fill("Water the roses");
	// Long enough for the draft to be stored.
	await page.waitForTimeout(600);
	await business.tell("update", { id, fields: { linkedTo: { ...linkedTo, jobs: false } } });
	await page.reload();
	await edit();
	await expect(field).toHaveValue("Water the roses");
	await button(page, "Save").click();
	await expect(button(page, "Save")).toBeHidden();
	expect(await business.tell("records", { id })).toMatchObject({
		message: "Water the roses",
		linkedTo: { ...linkedTo, jobs: false },
	});
});

test("a job made from a request has the lines and prices that the request has by now", async ({
	page,
	business,
}) => {
	const requests: Row[] = await business.tell("records", { type: "Request" });
	const { id } = requests.find(({ title }) => /^Monthly/.test(title));
	const lines: Row[] = await business.tell("records", { type: "RequestLineItem" });
	const line = lines.find(({ requestId }) => requestId === id);
	await page.goto("/");
	await openScreen(page, `RequestView ${id}`);
	await button(page, "Convert to Job").click();
	await expect(page.getByText("$260.00").filter({ visible: true }).last()).toBeVisible();
	await business.tell("update", { id: line.id, fields: { unitPrice: 142.5 } });
	await button(page, "Save").click();
	await button(page, "Confirm").click();
	await expect(button(page, "Save")).toBeHidden();
	const made: Row[] = await business.tell("records", { type: "JobLineItem" });
	expect(made.at(-1)).toMatchObject({ name: line.name, unitPrice: 142.5 });
});
