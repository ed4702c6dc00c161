import type { Page } from "@playwright/test";
import { film, loseNetworkOverToday, setNetwork } from "./phone";
import { type Business, button, expect, openScreen, pressBack, test } from "./walk";

/** `ROUNDS=5 npm run e2e -- visit` taps thirty times. */
const ROUNDS = Number(process.env.ROUNDS ?? 2);

interface Visit {
	id: string;
	jobId: string;
	startAt: string | null;
	isComplete: boolean;
	invoiceId?: string;
}

const visits = (business: Business): Promise<Visit[]> =>
	business.tell("records", { type: "Visit" });
/** After less than a second of work, the button says "Start Visit" again. */
const START = /^Start (Visit|Time)$/;

/** At a user's pace: the app ignores the second press of a double tap, and one while the screen scrolls. */
async function press(page: Page, name: string | RegExp) {
	await button(page, name).click({ trial: true });
	await page.waitForTimeout(100);
	await button(page, name).click();
	await page.waitForTimeout(600);
}

/** Loses every third answer to a mutation, after the service has done the work. */
async function loseAnswers(page: Page) {
	let writes = 0;
	await page.context().route(`${process.env.SERVICE}/api/graphql`, async (route) => {
		const isWrite = route.request().postData()?.includes('"query":"mutation');
		if (!isWrite || ++writes % 3) return route.fallback();
		await route.fetch();
		return route.abort();
	});
}

/** Completes the visit, even with unfinished forms. */
async function complete(page: Page) {
	await press(page, "Complete Visit");
	if (await page.getByText(/^Before you go/).isVisible()) await press(page, "Complete Visit");
}

test("the service has each tap once, though answers get lost, the connection flips and the app is killed", async ({
	page,
	context,
	business,
}) => {
	test.setTimeout(60_000 + ROUNDS * 60_000);
	const since = new Date().toISOString();
	const [first, second] = (await visits(business)).filter(({ isComplete }) => !isComplete);
	const show = async (phone: Page, visit?: Visit) => {
		await openScreen(phone, `VisitView ${visit?.id}`);
		await expect(button(phone, "Complete Visit")).toBeVisible();
	};
	await loseAnswers(page);
	await page.goto("/");
	await show(page, second);
	await show(page, first);
	for (let round = 0; round < ROUNDS; round++) {
		if (round > 0) await show(page, first);
		await press(page, START);
		await setNetwork(page, false);
		await expect(button(page, "Pause Time")).toBeVisible();
		await show(page, second);
		await press(page, START);
		// The last visit is completed while its timer runs.
		if (round < ROUNDS - 1) await press(page, "Pause Time");
		else {
			await complete(page);
			if (await button(page, "Leave Job Open").isVisible()) await press(page, "Leave Job Open");
			if (await button(page, "Invoice Later").isVisible()) await press(page, "Invoice Later");
			await expect(button(page, "Completed")).toBeVisible();
		}
		await setNetwork(page, true);
		await loseAnswers(page);
	}

	let phone = page;
	for (let kill = 0; kill < 2; kill++) {
		await phone.close();
		phone = await context.newPage();
		await phone.goto("/");
		await phone.waitForTimeout(2000);
	}
	interface Entry {
		startAt: string;
		endAt: string | null;
	}
	const entries = async (): Promise<Entry[]> =>
		(await business.tell("records", { type: "TimeSheetEntry" })).filter(
			({ startAt }: Entry) => startAt >= since,
		);
	const completedAt = async () =>
		(await business.tell("records", { id: second?.id })).completedAt as string | undefined;
	await expect.poll(completedAt, { timeout: 30_000 + ROUNDS * 40_000 }).toBeTruthy();
	await expect
		.poll(async () => (await entries()).filter(({ endAt }) => endAt).length, { timeout: 60_000 })
		.toBe(2 * ROUNDS);
	const all = await entries();
	expect(all).toHaveLength(2 * ROUNDS);
	for (const [index, { endAt }] of all.entries())
		if (all[index + 1]) expect(String(endAt) <= String(all[index + 1]?.startAt)).toBe(true);
	expect(await completedAt()).toBe(all.at(-1)?.endAt);
});

test.describe("a worker", () => {
	test.use({ person: "ben" });

	test("opens a visit of today without a network that was never opened before", async ({
		page,
	}) => {
		await loseNetworkOverToday(page);
		await page
			.getByRole("button", { name: /Northgate/ })
			.last()
			.click();
		await expect(page.getByText("Visit for Northgate Property Management")).toBeVisible();
		await expect(page.getByText(/^9499 W Northgate Street/).last()).toBeVisible();
		await expect(page.getByText(/^Check in with the site manager/).last()).toBeVisible();
		const seen = await film(page, "[data-testid='visit-header-time-tracking-container']");
		await press(page, "Start Visit");
		// Less than a second counts as no time.
		await page.waitForTimeout(1000);
		await press(page, "Pause Time");
		await press(page, "Start Time");
		expect((await seen())[0]).toMatch(/00:00:0\d$/);
	});

	test("sees all of a visit that the office changed right before the network was lost", async ({
		page,
		business,
	}) => {
		const kept = page.waitForResponse((response) =>
			Boolean(response.request().postData()?.includes("SchedulePrefetch")),
		);
		await page.goto("/");
		await (await kept).finished();
		const cards = page.getByTestId("scheduleCarousel");
		await cards.getByText("Walter Kowalchuk").click();
		await page.waitForURL(/VisitView/);
		const visitId = decodeURIComponent(page.url().split("/").at(-1) ?? "");
		await pressBack(page);

		const [{ id: _, ...entry }] = await business.tell("records", { type: "TimeSheetEntry" });
		await business.tell("create", { type: "TimeSheetEntry", fields: { ...entry, visitId } });
		const fields = {
			title: "Back only",
			isDefaultTitle: false,
			instructions: "New gate code: 4711",
		};
		await business.tell("update", { id: visitId, fields });
		await expect(cards.getByText("Back only")).toBeVisible();
		await setNetwork(page, false);
		await cards.getByText("Back only").click();
		await expect(page.getByText("New gate code: 4711")).toBeVisible();
	});
});

test("a refused start is reported once, and the button is reset", async ({ page, business }) => {
	const [visit] = (await visits(business)).filter(({ isComplete }) => !isComplete);
	const entries = await business.tell("records", { type: "TimeSheetEntry" });
	const people = await business.tell("records", { type: "User" });
	const { id: _, ...entry } = entries[0];
	// The office has entered half an hour that isn't over yet.
	const fields = {
		...entry,
		userId: people.find(({ name }: { name: { first: string } }) => name.first === "Maya").id,
		visitId: null,
		startAt: new Date(Date.now() - 900_000).toISOString(),
		endAt: new Date(Date.now() + 900_000).toISOString(),
		finalDuration: 1800,
		ticking: false,
	};
	await business.tell("create", { type: "TimeSheetEntry", fields });
	await page.goto("/");
	await openScreen(page, `VisitView ${visit?.id}`);
	await press(page, "Start Visit");
	await expect(page.getByText("Timer cannot be started")).toBeVisible();
	await press(page, "OK");
	await expect(page.getByText("Timer cannot be started")).toBeHidden();
	await expect(button(page, "Start Visit")).toBeVisible();
});

test("the last visit closes its job and is billed once, and a new visit isn't removed unasked", async ({
	page,
	business,
}) => {
	const jobs: { id: string; billingType: string }[] = await business.tell("records", {
		type: "Job",
	});
	const all = await visits(business);
	const job = jobs.find(
		({ id, billingType }) =>
			billingType === "VISIT_BASED" &&
			all.some(({ jobId, isComplete }) => jobId === id && !isComplete),
	);
	const [last, ...others] = all.filter(({ jobId, isComplete }) => jobId === job?.id && !isComplete);
	for (const { id } of others) await business.tell("remove", { id });
	await page.goto("/");
	await openScreen(page, `VisitView ${last?.id}`);
	await complete(page);
	await expect(page.getByText("Complete final visit and...")).toBeVisible();

	await setNetwork(page, false);
	await press(page, "Close Job & Invoice Now");
	await expect(page.getByText("Network unavailable")).toBeVisible();
	await press(page, "OK");
	await setNetwork(page, true);

	await business.tell("fail", { operation: "VisitComplete", kind: "delay", ms: 2000 });
	await button(page, "Close Job & Invoice Now").dblclick();
	const { id: _, ...fields } = await business.tell("records", { id: last?.id });
	const added = await business.tell("create", {
		type: "Visit",
		fields: { ...fields, isComplete: false, completedAt: null },
	});
	const question = page.getByText(/^Remove|^Delete/).last();
	await expect(question).toBeVisible();
	expect(await business.tell("records", { id: added.id })).toBeTruthy();
	await question.click();
	await expect(page.getByText("Invoice", { exact: true }).first()).toBeVisible();
	await expect
		.poll(async () => (await business.tell("log", { operation: "InvoiceCreateFromVisits" })).length)
		.toBe(1);
	expect((await business.tell("records", { id: last?.id })).invoiceId).toBeTruthy();
});

test("a press shows at once, however long the service takes to answer for the visit", async ({
	page,
	business,
}) => {
	const [first, second] = (await visits(business)).filter(({ isComplete }) => !isComplete);
	await page.goto("/");
	for (const visit of [first, second]) {
		await openScreen(page, `VisitView ${visit?.id}`);
		await expect(button(page, "Complete Visit")).toBeVisible();
	}
	await business.tell("fail", { operation: "Visit", kind: "delay", ms: 20_000 });
	await openScreen(page, `VisitView ${first?.id}`);
	await press(page, "Start Visit");
	await expect(button(page, "Pause Time")).toBeVisible({ timeout: 5000 });
});
