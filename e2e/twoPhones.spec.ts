import type { Page } from "@playwright/test";
import { storedSession } from "./session";
import { button, expect, openScreen, test } from "./walk";

/** `ROUNDS=50 SEED=7 npm run e2e -- twoPhones`: two people make a hundred other changes. */
const ROUNDS = Number(process.env.ROUNDS ?? 5);
const SEED = Number(process.env.SEED ?? 1);

function randomFrom(state: number) {
	return (below: number): number => {
		state = (state * 1_103_515_245 + 12_345) % 2 ** 31;
		return Math.floor((state / 2 ** 31) * below);
	};
}

const openTab = (page: Page, name: string) =>
	page.getByRole("tab", { name, exact: true }).filter({ visible: true }).last().click();

/** A form of the job: where to open it, and the field to change. */
interface Place {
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
const onLine = {
	record: "line",
	screen: "JobView",
	tab: "Job",
	open: (page: Page) => button(page, / × \$/).click(),
} as const;
const places: Place[] = [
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
	{ ...onLine, field: "name", label: "Name" },
	{ ...onLine, field: "description", label: "Description" },
	{ ...onLine, field: "unitPrice", label: "Unit price", isNumber: true },
	{ ...onLine, field: "quantity", label: "Quantity", isNumber: true },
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
const team = ["Dana Whitehorse", "Lucía Fernández", "Ben Achterberg", "Tom Lindqvist"];

type Value = string | number | string[];

test("if two people change one job at the same time, each field has the last change and no text is lost unseen", async ({
	page,
	browser,
	baseURL,
	business,
}) => {
	test.setTimeout(60_000 + ROUNDS * 30_000);
	page.setDefaultTimeout(15_000);
	const random = randomFrom(SEED);
	const all = async (type: string) => business.tell("records", { type });
	const users: { id: string; name: { full: string } }[] = await all("User");
	const userId = (wanted: string) => users.find(({ name }) => name.full === wanted)?.id ?? "";
	const visit = (await all("Visit")).find(({ isComplete }: { isComplete: boolean }) => !isComplete);
	const line = (await all("JobLineItem")).find(
		({ jobId }: { jobId: string }) => jobId === visit.jobId,
	);
	const note = await business.tell("create", {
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
	const stored = async ({ record, field }: Place): Promise<Value> =>
		(await business.tell("records", { id: ids[record] }))[field];

	const other = await browser.newContext({
		baseURL,
		viewport: page.viewportSize(),
		storageState: await storedSession(baseURL ?? "", business.email("tom")),
	});
	other.setDefaultTimeout(15_000);
	const phones = [page, await other.newPage()];
	for (const phone of phones) await phone.goto("/");

	interface Change {
		place: Place;
		value: Value;
		/** The texts that the user has seen, and so may replace. */
		seen?: string[];
		isAdded?: boolean;
	}

	/** Opens a form and changes its field, but doesn't save it yet. */
	async function begin(phone: Page, place: Place, word: string): Promise<Change> {
		await openScreen(
			phone,
			`${place.screen} ${place.screen === "VisitView" ? ids.visit : ids.job}`,
		);
		await openTab(phone, place.tab);
		await place.open(phone);
		if (!place.label) {
			const name = team[random(team.length)] ?? "";
			const tick = phone.getByRole("checkbox", { name });
			const isAdded = !(await tick.isChecked());
			await tick.click();
			return { place, value: userId(name), isAdded };
		}
		const box = phone
			.getByRole("textbox", { name: place.label, exact: true })
			.filter({ visible: true })
			.last();
		const seen = [await box.inputValue()];
		const value = place.isNumber ? 1 + random(500) : word;
		await box.fill(String(value));
		return { place, value, seen };
	}

	/** Saves the change, and answers the form's questions. */
	async function save(phone: Page, change: Change): Promise<void> {
		const label = change.place.save ?? "Save";
		await phone.waitForTimeout(random(3) * 40);
		await button(phone, label).click();
		const question = phone.getByText(/Somebody else has (changed|deleted) this text/);
		await expect(question.or(phone.getByRole("tablist").first()).first()).toBeVisible();
		while (await question.isVisible()) {
			change.seen = await phone.getByText(/^(Text|Key) .*/).allTextContents();
			// The time that a user needs to read the question.
			await phone.waitForTimeout(2500);
			await button(phone, "Save mine").click();
			// Waits for another question, which appears if the text has changed meanwhile.
			await phone.waitForTimeout(700);
		}
		await expect(button(phone, label)).toBeHidden();
	}

	const held = new Map(
		await Promise.all(places.map(async (place) => [place, await stored(place)] as [Place, Value])),
	);
	let collisions = 0;
	for (let round = 0; round < ROUNDS; round++) {
		// Half of the time, both have the same form open.
		const first = places[random(places.length)] as Place;
		const second = random(2) ? first : (places[random(places.length)] as Place);
		const changes = [
			await begin(phones[0] as Page, first, `Text ${round} of Maya`),
			await begin(phones[1] as Page, second, `Text ${round} of Tom`),
		];
		const since = new Date().toISOString();
		await Promise.all(changes.map((change, at) => save(phones[at] as Page, change)));
		// Teams that were saved at the same moment are merged a little later. Nobody types as fast as this walk: a second
		// change of a text within two seconds also counts as simultaneous.
		await page.waitForTimeout(3000);

		const log: { at: string; user: string; operation: string }[] = await business.tell("log");
		const arrived = log.filter(({ at, operation }) => at >= since && /Edit/.test(operation));
		for (const { user } of arrived) {
			const at = user.startsWith("tom") ? 1 : 0;
			const { place, value, seen, isAdded } = changes[at] as Change;
			const before = held.get(place) as Value;
			if (place.isLong && !seen?.includes(before as string)) {
				// Both had checked before either save arrived: the first one's author is told.
				const loser = phones[1 - at] as Page;
				await expect(loser.getByText(`Yours was:\n“${before}”`)).toBeVisible({ timeout: 20_000 });
				await button(loser, "OK").click();
				collisions++;
			}
			if (isAdded === undefined) held.set(place, value);
			else {
				const others = (before as string[]).filter((id) => id !== value);
				held.set(place, isAdded ? [...others, value as string] : others);
			}
		}
		const sorted = (one: Value) => (Array.isArray(one) ? [...one].sort() : one);
		for (const [place, value] of held)
			expect(
				sorted(await stored(place)),
				`seed ${SEED}, round ${round}: ${place.record} ${place.field}\n${JSON.stringify(changes)}`,
			).toEqual(sorted(value));
	}
	console.log(`seed ${SEED}: ${ROUNDS * 2} changes, ${collisions} texts saved at the same moment`);
	await other.close();
});
