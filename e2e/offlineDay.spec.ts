/*
 * Follows a worker through a day in which the app starts without a network, from what the phone
 * stored earlier. The tests first load the app online with openAppAndStoreDay, close the page and
 * continue with startAppOffline in the same browser context, so that local storage carries over.
 * Work done offline is later compared with the service's records, mainly to see that it arrived
 * once and with the right times. The later tests cover a changed visit, the next morning and a
 * change of user.
 */
import type { BrowserContext, Page } from "@playwright/test";
import { BUSINESS_TIME_ZONE } from "./businessTime";
import { addPhotoToForm, chooseHazard, loadSubmissions, openJobForm, signForm } from "./jobForm";
import { setNetwork, startOffline } from "./phone";
import { logIn } from "./session";
import { type Business, button, expect, openScreen, test } from "./walk";

/* A worker's day after the phone has ended the app, without a network. */

interface Visit {
	id: string;
	jobId: string;
	assignedUserIds: string[];
	startAt: string | null;
}

/** Today in the business's time zone, when Ben has work. */
const isToday = ({ startAt }: Visit) => {
	// Both instants are turned into a calendar date in the business's zone, since the test machine
	// may be in another one. In a zone seven hours behind UTC, 03:00 UTC on the 8th still belongs
	// to the 7th.
	const day = (instant: Date) => instant.toLocaleDateString("en", { timeZone: BUSINESS_TIME_ZONE });
	return startAt !== null && day(new Date(startAt)) === day(new Date());
};

async function loadTodaysVisits(business: Business, name: string): Promise<Visit[]> {
	const people = await business.control("records", { type: "User" });
	const person = people.find((one: { name: { full: string } }) => one.name.full.startsWith(name));
	const visits: Visit[] = await business.control("records", { type: "Visit" });
	// The filter drops visits without a start, and ISO times of one format sort correctly as text,
	// so the first visit is the earliest.
	return visits
		.filter((visit) => isToday(visit) && visit.assignedUserIds.includes(person.id))
		.sort((one, other) => String(one.startAt).localeCompare(String(other.startAt)));
}

/** The operations whose answers the phone has stored for the day. */
const readStoredOperations = (page: Page) =>
	page.evaluate(() => {
		// Before anything is stored this gives an empty string and not an error, so that callers
		// can simply poll.
		const { copies = [] } = JSON.parse(localStorage["brisko:@day"] ?? "{}");
		return copies.map(({ name }: { name: string }) => name).join();
	});

/**
 * Both operations have to be stored before the page may close; otherwise an offline start could
 * lack part of the day.
 */
async function openAppAndStoreDay(page: Page) {
	await page.goto("/");
	await expect
		.poll(() => readStoredOperations(page), { timeout: 15_000 })
		.toContain("SchedulePrefetch");
	await expect.poll(() => readStoredOperations(page)).toContain("ScheduledItems");
}

/** The next start of the app, without a network. */
async function startAppOffline(context: BrowserContext) {
	const page = await context.newPage();
	await startOffline(page);
	// Earlier handlers for the service are removed first, so repeated starts don't pile them up.
	// The new one belongs to the context and goes on blocking later pages until a test removes it.
	await context.unroute(`${process.env.SERVICE}/**`);
	await context.route(`${process.env.SERVICE}/**`, (route) => route.abort());
	await page.goto("/");
	return page;
}

const openFirstVisit = (page: Page) =>
	page
		.getByTestId("scheduleCarousel")
		.getByText(/Kowalchuk/)
		.click();

test.use({ person: "ben" });

test("a day's work without a network reaches the service once, though the app ends twice", async ({
	page,
	context,
	business,
}) => {
	test.setTimeout(240_000);
	const [visit] = await loadTodaysVisits(business, "Ben");
	const jobs = await business.control("records", { type: "Job" });
	const { formIds } = jobs.find((job: { formIds?: string[] }) => job.formIds?.length === 1);
	// The visit's job borrows the form of a job that has exactly one. This has to happen before
	// the day is stored, because the phone can't fetch the form later.
	await business.control("update", { id: visit?.jobId, fields: { formIds } });
	await openAppAndStoreDay(page);
	await page.close();

	const offlinePage = await startAppOffline(context);
	await openFirstVisit(offlinePage);
	await button(offlinePage, "Start Visit").click();
	// Taken right after the press, to be compared with the time that the service gets much later.
	const startedAt = Date.now();
	await expect(button(offlinePage, "Pause Time")).toBeVisible();
	await openJobForm(offlinePage);
	await chooseHazard(offlinePage, "Slope");
	await addPhotoToForm(offlinePage);
	await signForm(offlinePage);
	await button(offlinePage, "Mark Job Form Complete").click();
	await expect(offlinePage.getByText("Waiting to sync")).toBeVisible();
	await offlinePage.close();

	const restartedPage = await startAppOffline(context);
	await expect(restartedPage.getByText("Visit (Walter Kowalchuk)")).toBeVisible();
	await openFirstVisit(restartedPage);
	// The form completed before the first closing must still be waiting after the restart, and so
	// must the running timer that is stopped next.
	await expect(restartedPage.getByText("Waiting to sync")).toBeVisible();
	await button(restartedPage, "Pause Time").click();
	const stoppedAt = Date.now();
	await restartedPage.getByRole("tab", { name: "Notes" }).last().click();
	await button(restartedPage, "Add Note").click();
	await restartedPage.getByRole("textbox").last().fill("The gate is open");
	await button(restartedPage, "Save").click();
	await expect(restartedPage.getByText("The gate is open")).toBeVisible();
	await restartedPage.close();

	await context.unroute(`${process.env.SERVICE}/**`);
	const onlinePage = await context.newPage();
	await onlinePage.goto("/");
	// Keeps only the entries of this visit that began no earlier than five seconds before the
	// press, so older ones don't count.
	const entries = async (): Promise<{ startAt: string; endAt: string | null }[]> =>
		(await business.control("records", { type: "TimeSheetEntry" })).filter(
			({ visitId, startAt }: { visitId: string; startAt: string }) =>
				visitId === visit?.id && Date.parse(startAt) > startedAt - 5000,
		);
	// An end time shows that both the start and the stop have arrived; the entry alone would show
	// only the start.
	await expect.poll(async () => (await entries())[0]?.endAt, { timeout: 30_000 }).toBeTruthy();
	const [entry, ...others] = await entries();
	expect(others).toEqual([]);
	// The entry has to carry the moment of the press. If it had the time of sending, it would be
	// off by the rest of the offline work.
	expect(Math.abs(Date.parse(String(entry?.startAt)) - startedAt)).toBeLessThan(3000);
	expect(Math.abs(Date.parse(String(entry?.endAt)) - stoppedAt)).toBeLessThan(3000);
	await expect
		.poll(async () => (await loadSubmissions(business)).length, { timeout: 30_000 })
		.toBe(1);
	const notes = () => business.control("records", { type: "JobNote" });
	const loadOwnNotes = async () =>
		(await notes()).filter(({ message }: { message: string }) => message === "The gate is open");
	await expect.poll(loadOwnNotes, { timeout: 30_000 }).toHaveLength(1);
});

test("a visit that the office moves has its new hour after a moment online, also offline again", async ({
	page,
	context,
	business,
}) => {
	const [visit] = await loadTodaysVisits(business, "Ben");
	await openAppAndStoreDay(page);
	await page.close();
	const restartedPage = await startAppOffline(context);
	await openFirstVisit(restartedPage);
	await button(restartedPage, "Start Visit").click();
	// Adds hours to the visit's original start. The expected 1:30 PM is five hours after a start
	// at 8:30 AM, and six hours give the end at 2:30 PM.
	const hoursLater = (newTime: number) =>
		new Date(Date.parse(String(visit?.startAt)) + newTime * 3_600_000);
	const fields = { startAt: hoursLater(5).toISOString(), endAt: hoursLater(6).toISOString() };
	// The change is made while the phone is offline, so the stored day still has the old hour.
	await business.control("update", {
		id: visit?.id,
		fields: { ...fields, instructions: "Ring twice" },
	});

	await setNetwork(restartedPage, true);
	// The optional \s also matches the narrow no-break space that some browsers put before PM.
	const newTime = restartedPage.getByText(/1:30\s?PM – 2:30\s?PM/).filter({ visible: true });
	await expect(newTime.first()).toBeVisible();
	await expect(restartedPage.getByText("Ring twice")).toBeVisible();
	// The timer started offline has to survive the update of the visit.
	await expect(button(restartedPage, "Pause Time")).toBeVisible();
	await setNetwork(restartedPage, false);
	await restartedPage.close();

	// Without a network the new hour can only come from what the phone stored during its short
	// time online.
	const offlinePage = await startAppOffline(context);
	await expect(offlinePage.getByText(/1:30\s?PM – 2:30\s?PM/).first()).toBeVisible();
});

for (const job_form_prefetch of ["on", "off"])
	test(`after a restart and a lost signal, a form opens and the next morning has its visits (forms fetched ahead: ${job_form_prefetch})`, async ({
		page,
		business,
	}) => {
		await business.control("set", { flags: { job_form_prefetch } });
		// The test needs two visits today: the form of the first is opened early on, and that of
		// the second only after the signal was lost.
		const visits = (await loadTodaysVisits(business, "Ben")).slice(0, 2) as [Visit, Visit];
		const jobs = await business.control("records", { type: "Job" });
		const { formIds } = jobs.find((job: { formIds?: string[] }) => job.formIds?.length === 1);
		for (const { jobId } of visits)
			await business.control("update", { id: jobId, fields: { formIds } });
		// The clock has to be installed before the app loads, so that the app's timers are under
		// its control when the day is moved on.
		await page.clock.install();
		await openAppAndStoreDay(page);
		await openFirstVisit(page);
		await openJobForm(page);
		await expect.poll(() => readStoredOperations(page)).toContain("VisitFormSubmission");

		await page.goto("/");
		const carousel = page.getByTestId("scheduleCarousel");
		await expect(carousel).toContainText("Kowalchuk");
		await setNetwork(page, false);
		await page.waitForTimeout(2000);
		await setNetwork(page, true);
		await openScreen(page, `VisitView ${visits[1].id}`);
		await openJobForm(page);
		await expect(page.getByText(/Cannot read|could not load/)).toBeHidden();

		await openScreen(page, "Home");
		// The first visit's start plus one day, so that it falls on the next morning at the same
		// hour.
		const morning = Date.parse(String(visits[0].startAt)) + 86_400_000;
		const hoursAfterMorning = (hours: number) =>
			new Date(morning + hours * 3_600_000).toISOString();
		const fields = {
			title: "Salt the steps",
			startAt: hoursAfterMorning(0),
			endAt: hoursAfterMorning(1),
		};
		await business.control("update", { id: visits[0].id, fields });
		// The service's day is moved before the page's, so that whatever the app requests on
		// waking is answered for the new day.
		await business.control("set", { now: new Date(Date.now() + 86_400_000).toISOString() });
		await page.clock.fastForward("24:00:00");
		await expect(carousel).toContainText("Salt the steps");
		await expect(page.getByText("Data could not load")).toBeHidden();
	});

test("the next user of the phone sees nothing of the previous user's day", async ({
	page,
	context,
	business,
}) => {
	await openAppAndStoreDay(page);
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Logout").click();
	// Once more, to confirm.
	await button(page, "Logout").click();
	await expect(page.getByTestId("TSL-LandingLogIn-Button")).toBeVisible();
	// Takes the whole storage as one text, so the name is found under whichever key it was left.
	const readStorage = () => page.evaluate(() => JSON.stringify(localStorage));
	await expect.poll(readStorage).not.toContain("Kowalchuk");
	await logIn(page, business.email("dana"));
	await expect
		.poll(() => readStoredOperations(page), { timeout: 15_000 })
		.toContain("SchedulePrefetch");
	// Checked again after Dana's day has been stored, in case logging in brought something back.
	expect(await readStorage()).not.toContain("Kowalchuk");
	await page.close();

	// Offline, the app can show only what is stored, which must be Dana's day and nothing of
	// Ben's.
	const offlinePage = await startAppOffline(context);
	await expect(offlinePage.getByText("Harriet Bloom").first()).toBeVisible();
	await expect(offlinePage.getByText("Kowalchuk")).toBeHidden();
});
