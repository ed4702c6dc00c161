/*
 * Drives visit screens in a browser while the network, the service's answers or the stored records
 * change underneath, then compares the page with what the service holds. Records are read and
 * prepared through `business.control`, and most taps go through `press`, which sets their pace. A
 * test picks a visit from the records and opens `VisitView` with its id, so both sides speak of
 * the same visit. Order matters: screens needed offline are loaded first, and faults are set up
 * before the tap that meets them.
 */
import type { Page } from "@playwright/test";
import { loseNetworkInTodaysList, recordTexts, setNetwork } from "./phone";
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

/**
 * Completed visits are included, so callers filter on `isComplete` themselves.
 */
const loadVisits = (business: Business): Promise<Visit[]> =>
	business.control("records", { type: "Visit" });
/** After less than a second of work, the button says "Start Visit" again. */
const START_BUTTON = /^Start (Visit|Time)$/;

/** At a user's pace: the app ignores the second press of a double tap, and one while the screen scrolls. */
async function press(page: Page, name: string | RegExp) {
	// The trial click runs Playwright's checks and scrolls the button into view without pressing
	// it. The real press then comes after the scrolling.
	await button(page, name).click({ trial: true });
	await page.waitForTimeout(100);
	await button(page, name).click();
	await page.waitForTimeout(600);
}

/** Loses every third answer to a mutation, after the service has done the work. */
async function loseAnswers(page: Page) {
	// Each call of this function starts its own count.
	let writes = 0;
	await page.context().route(`${process.env.SERVICE}/api/graphql`, async (route) => {
		const isWrite = route.request().postData()?.includes('"query":"mutation');
		// A read returns before the counter moves, so only mutations count. Writes 1 and 2 leave a
		// remainder and go on to the next handler; write 3 leaves 0 and loses its answer.
		if (!isWrite || ++writes % 3) return route.fallback();
		// The fetch has to finish before the abort. Without it the service would never get the
		// write, and a repeated request couldn't show up as a duplicate.
		await route.fetch();
		return route.abort();
	});
}

/** Completes the visit, even with unfinished forms. */
async function completeVisit(page: Page) {
	await press(page, "Complete Visit");
	// `isVisible` answers at once, so it relies on the pause at the end of `press` to let the
	// question appear.
	if (await page.getByText(/^Before you go/).isVisible()) await press(page, "Complete Visit");
}

test("the service has each tap once, though answers get lost, the connection flips and the app is killed", async ({
	page,
	context,
	business,
}) => {
	test.setTimeout(60_000 + ROUNDS * 60_000);
	// Separates this test's time entries from those that were there before. ISO strings in UTC
	// sort like the times they stand for.
	const testStart = new Date().toISOString();
	const [firstVisit, secondVisit] = (await loadVisits(business)).filter(
		({ isComplete }) => !isComplete,
	);
	const openVisit = async (phonePage: Page, visit?: Visit) => {
		await openScreen(phonePage, `VisitView ${visit?.id}`);
		await expect(button(phonePage, "Complete Visit")).toBeVisible();
	};
	await loseAnswers(page);
	await page.goto("/");
	// Both visits are opened while there is a network, since the second is later used without one.
	// The first comes last because round 0 starts on it without opening it again.
	await openVisit(page, secondVisit);
	await openVisit(page, firstVisit);
	for (let round = 0; round < ROUNDS; round++) {
		if (round > 0) await openVisit(page, firstVisit);
		await press(page, START_BUTTON);
		await setNetwork(page, false);
		await expect(button(page, "Pause Time")).toBeVisible();
		// Nothing pauses the first visit's timer here. Starting the second has to end it, which
		// the comparison of neighbouring entries at the end checks.
		await openVisit(page, secondVisit);
		await press(page, START_BUTTON);
		// The last visit is completed while its timer runs.
		if (round < ROUNDS - 1) await press(page, "Pause Time");
		else {
			await completeVisit(page);
			// Either question may be absent, so each is answered only if it shows.
			if (await button(page, "Leave Job Open").isVisible()) await press(page, "Leave Job Open");
			if (await button(page, "Invoice Later").isVisible()) await press(page, "Invoice Later");
			await expect(button(page, "Completed")).toBeVisible();
		}
		await setNetwork(page, true);
		// Sets the lost answers up again after the network switch, with a count from zero.
		await loseAnswers(page);
	}

	let currentPage = page;
	for (let restartIndex = 0; restartIndex < 2; restartIndex++) {
		// Closing the page drops what the app had in memory. The new page belongs to the same
		// context and so shares its storage, from which unsent taps can still be delivered.
		await currentPage.close();
		currentPage = await context.newPage();
		await currentPage.goto("/");
		await currentPage.waitForTimeout(2000);
	}
	interface Entry {
		startAt: string;
		endAt: string | null;
	}
	const loadNewEntries = async (): Promise<Entry[]> =>
		(await business.control("records", { type: "TimeSheetEntry" })).filter(
			({ startAt }: Entry) => startAt >= testStart,
		);
	const loadCompletionTime = async () =>
		(await business.control("records", { id: secondVisit?.id })).completedAt as string | undefined;
	// The completion may arrive late, after repeats and restarts: two rounds allow 30 + 2 × 40 =
	// 110 seconds.
	await expect.poll(loadCompletionTime, { timeout: 30_000 + ROUNDS * 40_000 }).toBeTruthy();
	// Each round starts one timer per visit, so two rounds must give four ended entries.
	await expect
		.poll(async () => (await loadNewEntries()).filter(({ endAt }) => endAt).length, {
			timeout: 60_000,
		})
		.toBe(2 * ROUNDS);
	const newEntries = await loadNewEntries();
	// The poll counted only ended entries. This also catches an extra one that is still running.
	expect(newEntries).toHaveLength(2 * ROUNDS);
	// Takes the entries in the order the service returns them; each must end no later than the
	// next starts. The last has no successor and is skipped.
	for (const [index, { endAt }] of newEntries.entries())
		if (newEntries[index + 1])
			expect(String(endAt) <= String(newEntries[index + 1]?.startAt)).toBe(true);
	// The visit was completed while its timer ran, so both must have stopped at the same instant.
	expect(await loadCompletionTime()).toBe(newEntries.at(-1)?.endAt);
});

test.describe("a worker", () => {
	test.use({ person: "ben" });

	test("opens a visit of today without a network that was never opened before", async ({
		page,
	}) => {
		await loseNetworkInTodaysList(page);
		await page
			.getByRole("button", { name: /Northgate/ })
			.last()
			.click();
		await expect(page.getByText("Visit for Northgate Property Management")).toBeVisible();
		await expect(page.getByText(/^9499 W Northgate Street/).last()).toBeVisible();
		await expect(page.getByText(/^Check in with the site manager/).last()).toBeVisible();
		// Recording begins before the first press, so that the earliest text of the timer isn't
		// missed.
		const loadShownTexts = await recordTexts(
			page,
			"[data-testid='visit-header-time-tracking-container']",
		);
		await press(page, "Start Visit");
		// Less than a second counts as no time.
		await page.waitForTimeout(1000);
		await press(page, "Pause Time");
		await press(page, "Start Time");
		// The first recorded text must be below ten seconds: 00:00:03 passes, 00:00:12 doesn't.
		expect((await loadShownTexts())[0]).toMatch(/00:00:0\d$/);
	});

	test("sees all of a visit that the office changed right before the network was lost", async ({
		page,
		business,
	}) => {
		// The wait is set up before the page loads, or a quick response could pass unnoticed.
		const prefetchResponse = page.waitForResponse((response) =>
			Boolean(response.request().postData()?.includes("SchedulePrefetch")),
		);
		await page.goto("/");
		// A response is reported once its headers are in; `finished` also waits for the body.
		await (await prefetchResponse).finished();
		const scheduleCarousel = page.getByTestId("scheduleCarousel");
		await scheduleCarousel.getByText("Walter Kowalchuk").click();
		await page.waitForURL(/VisitView/);
		// The visit's id is the last part of the address, where it may be percent-encoded.
		const visitId = decodeURIComponent(page.url().split("/").at(-1) ?? "");
		await pressBack(page);

		// Copies an existing entry without its id, so that the new one doesn't claim the same
		// record.
		const [{ id: _, ...entry }] = await business.control("records", { type: "TimeSheetEntry" });
		await business.control("create", { type: "TimeSheetEntry", fields: { ...entry, visitId } });
		const fields = {
			title: "Back only",
			isDefaultTitle: false,
			instructions: "New gate code: 4711",
		};
		await business.control("update", { id: visitId, fields });
		// The new title in the list proves that the change has reached the page. Cutting the
		// network earlier would test a change that never arrived.
		await expect(scheduleCarousel.getByText("Back only")).toBeVisible();
		await setNetwork(page, false);
		await scheduleCarousel.getByText("Back only").click();
		await expect(page.getByText("New gate code: 4711")).toBeVisible();
	});
});

test("a refused start is reported once, and the button is reset", async ({ page, business }) => {
	const [visit] = (await loadVisits(business)).filter(({ isComplete }) => !isComplete);
	const entries = await business.control("records", { type: "TimeSheetEntry" });
	const teamMembers = await business.control("records", { type: "User" });
	const { id: _, ...entry } = entries[0];
	// The office has entered half an hour that isn't over yet.
	const fields = {
		...entry,
		userId: teamMembers.find(({ name }: { name: { first: string } }) => name.first === "Maya").id,
		visitId: null,
		startAt: new Date(Date.now() - 900_000).toISOString(),
		endAt: new Date(Date.now() + 900_000).toISOString(),
		finalDuration: 1800,
		ticking: false,
	};
	// The entry reaches 900 seconds to either side of now, 1800 in total, so the start tapped
	// below falls inside it.
	await business.control("create", { type: "TimeSheetEntry", fields });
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
	const jobs: { id: string; billingType: string }[] = await business.control("records", {
		type: "Job",
	});
	const allVisits = await loadVisits(business);
	const job = jobs.find(
		({ id, billingType }) =>
			billingType === "VISIT_BASED" &&
			allVisits.some(({ jobId, isComplete }) => jobId === id && !isComplete),
	);
	const [lastVisit, ...others] = allVisits.filter(
		({ jobId, isComplete }) => jobId === job?.id && !isComplete,
	);
	// Leaves the job with one open visit, so that completing it brings up the question about the
	// final visit.
	for (const { id } of others) await business.control("remove", { id });
	await page.goto("/");
	await openScreen(page, `VisitView ${lastVisit?.id}`);
	await completeVisit(page);
	await expect(page.getByText("Complete final visit and...")).toBeVisible();

	await setNetwork(page, false);
	await press(page, "Close Job & Invoice Now");
	await expect(page.getByText("Network unavailable")).toBeVisible();
	await press(page, "OK");
	await setNetwork(page, true);

	// The delay leaves time to add another visit to the job while the completion is still under
	// way.
	await business.control("fail", { operation: "VisitComplete", kind: "delay", ms: 2000 });
	// Two quick presses must still lead to a single invoice, which the count in the log checks.
	await button(page, "Close Job & Invoice Now").dblclick();
	const { id: _, ...fields } = await business.control("records", { id: lastVisit?.id });
	const addedVisit = await business.control("create", {
		type: "Visit",
		fields: { ...fields, isComplete: false, completedAt: null },
	});
	const question = page.getByText(/^Remove|^Delete/).last();
	await expect(question).toBeVisible();
	// The added visit must still exist while the question is open; it may go only after the
	// answer.
	expect(await business.control("records", { id: addedVisit.id })).toBeTruthy();
	await question.click();
	await expect(page.getByText("Invoice", { exact: true }).first()).toBeVisible();
	await expect
		.poll(
			async () => (await business.control("log", { operation: "InvoiceCreateFromVisits" })).length,
		)
		.toBe(1);
	expect((await business.control("records", { id: lastVisit?.id })).invoiceId).toBeTruthy();
});

test("a press shows at once, however long the service takes to answer for the visit", async ({
	page,
	business,
}) => {
	const [firstVisit, secondVisit] = (await loadVisits(business)).filter(
		({ isComplete }) => !isComplete,
	);
	await page.goto("/");
	for (const visit of [firstVisit, secondVisit]) {
		await openScreen(page, `VisitView ${visit?.id}`);
		await expect(button(page, "Complete Visit")).toBeVisible();
	}
	// Both visits were loaded before this delay. The button has to change within 5 seconds, far
	// less than the 20 that the answer takes, so it can't be waiting for it.
	await business.control("fail", { operation: "Visit", kind: "delay", ms: 20_000 });
	await openScreen(page, `VisitView ${firstVisit?.id}`);
	await press(page, "Start Visit");
	await expect(button(page, "Pause Time")).toBeVisible({ timeout: 5000 });
});
