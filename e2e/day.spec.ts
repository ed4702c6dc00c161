import type { BrowserContext, Page } from "@playwright/test";
import { addPhoto, chooseHazard, openForm, sign, submissions } from "./jobForm";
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
	const day = (instant: Date) => instant.toLocaleDateString("en", { timeZone: "America/Boise" });
	return startAt !== null && day(new Date(startAt)) === day(new Date());
};

async function visitsOf(business: Business, name: string): Promise<Visit[]> {
	const people = await business.tell("records", { type: "User" });
	const person = people.find((one: { name: { full: string } }) => one.name.full.startsWith(name));
	const visits: Visit[] = await business.tell("records", { type: "Visit" });
	return visits
		.filter((visit) => isToday(visit) && visit.assignedUserIds.includes(person.id))
		.sort((one, other) => String(one.startAt).localeCompare(String(other.startAt)));
}

/** The operations whose answers the phone has stored for the day. */
const keptAnswers = (page: Page) =>
	page.evaluate(() => {
		const { copies = [] } = JSON.parse(localStorage["brisko:@day"] ?? "{}");
		return copies.map(({ name }: { name: string }) => name).join();
	});

async function loadDay(page: Page) {
	await page.goto("/");
	await expect.poll(() => keptAnswers(page), { timeout: 15_000 }).toContain("SchedulePrefetch");
	await expect.poll(() => keptAnswers(page)).toContain("ScheduledItems");
}

/** The next start of the app, without a network. */
async function startInCellar(context: BrowserContext) {
	const page = await context.newPage();
	await startOffline(page);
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
	const [visit] = await visitsOf(business, "Ben");
	const jobs = await business.tell("records", { type: "Job" });
	const { formIds } = jobs.find((job: { formIds?: string[] }) => job.formIds?.length === 1);
	await business.tell("update", { id: visit?.jobId, fields: { formIds } });
	await loadDay(page);
	await page.close();

	const cellar = await startInCellar(context);
	await openFirstVisit(cellar);
	await button(cellar, "Start Visit").click();
	const startedAt = Date.now();
	await expect(button(cellar, "Pause Time")).toBeVisible();
	await openForm(cellar);
	await chooseHazard(cellar, "Slope");
	await addPhoto(cellar);
	await sign(cellar);
	await button(cellar, "Mark Job Form Complete").click();
	await expect(cellar.getByText("Waiting to sync")).toBeVisible();
	await cellar.close();

	const valley = await startInCellar(context);
	await expect(valley.getByText("Visit (Walter Kowalchuk)")).toBeVisible();
	await openFirstVisit(valley);
	await expect(valley.getByText("Waiting to sync")).toBeVisible();
	await button(valley, "Pause Time").click();
	const stoppedAt = Date.now();
	await valley.getByRole("tab", { name: "Notes" }).last().click();
	await button(valley, "Add Note").click();
	await valley.getByRole("textbox").last().fill("The gate is open");
	await button(valley, "Save").click();
	await expect(valley.getByText("The gate is open")).toBeVisible();
	await valley.close();

	await context.unroute(`${process.env.SERVICE}/**`);
	const home = await context.newPage();
	await home.goto("/");
	const entries = async (): Promise<{ startAt: string; endAt: string | null }[]> =>
		(await business.tell("records", { type: "TimeSheetEntry" })).filter(
			({ visitId, startAt }: { visitId: string; startAt: string }) =>
				visitId === visit?.id && Date.parse(startAt) > startedAt - 5000,
		);
	await expect.poll(async () => (await entries())[0]?.endAt, { timeout: 30_000 }).toBeTruthy();
	const [entry, ...others] = await entries();
	expect(others).toEqual([]);
	expect(Math.abs(Date.parse(String(entry?.startAt)) - startedAt)).toBeLessThan(3000);
	expect(Math.abs(Date.parse(String(entry?.endAt)) - stoppedAt)).toBeLessThan(3000);
	await expect.poll(async () => (await submissions(business)).length, { timeout: 30_000 }).toBe(1);
	const notes = () => business.tell("records", { type: "JobNote" });
	const own = async () =>
		(await notes()).filter(({ message }: { message: string }) => message === "The gate is open");
	await expect.poll(own, { timeout: 30_000 }).toHaveLength(1);
});

test("a visit that the office moves has its new hour after a moment online, also offline again", async ({
	page,
	context,
	business,
}) => {
	const [visit] = await visitsOf(business, "Ben");
	await loadDay(page);
	await page.close();
	const valley = await startInCellar(context);
	await openFirstVisit(valley);
	await button(valley, "Start Visit").click();
	const at = (hour: number) => new Date(Date.parse(String(visit?.startAt)) + hour * 3_600_000);
	const fields = { startAt: at(5).toISOString(), endAt: at(6).toISOString() };
	await business.tell("update", {
		id: visit?.id,
		fields: { ...fields, instructions: "Ring twice" },
	});

	await setNetwork(valley, true);
	const hour = valley.getByText(/1:30\s?PM – 2:30\s?PM/).filter({ visible: true });
	await expect(hour.first()).toBeVisible();
	await expect(valley.getByText("Ring twice")).toBeVisible();
	await expect(button(valley, "Pause Time")).toBeVisible();
	await setNetwork(valley, false);
	await valley.close();

	const cellar = await startInCellar(context);
	await expect(cellar.getByText(/1:30\s?PM – 2:30\s?PM/).first()).toBeVisible();
});

for (const job_form_prefetch of ["on", "off"])
	test(`after a restart and a lost signal, a form opens and the next morning has its visits (forms fetched ahead: ${job_form_prefetch})`, async ({
		page,
		business,
	}) => {
		await business.tell("set", { flags: { job_form_prefetch } });
		const visits = (await visitsOf(business, "Ben")).slice(0, 2) as [Visit, Visit];
		const jobs = await business.tell("records", { type: "Job" });
		const { formIds } = jobs.find((job: { formIds?: string[] }) => job.formIds?.length === 1);
		for (const { jobId } of visits)
			await business.tell("update", { id: jobId, fields: { formIds } });
		await page.clock.install();
		await loadDay(page);
		await openFirstVisit(page);
		await openForm(page);
		await expect.poll(() => keptAnswers(page)).toContain("VisitFormSubmission");

		await page.goto("/");
		const carousel = page.getByTestId("scheduleCarousel");
		await expect(carousel).toContainText("Kowalchuk");
		await setNetwork(page, false);
		await page.waitForTimeout(2000);
		await setNetwork(page, true);
		await openScreen(page, `VisitView ${visits[1].id}`);
		await openForm(page);
		await expect(page.getByText(/Cannot read|could not load/)).toBeHidden();

		await openScreen(page, "Home");
		const morning = Date.parse(String(visits[0].startAt)) + 86_400_000;
		const at = (hours: number) => new Date(morning + hours * 3_600_000).toISOString();
		const fields = { title: "Salt the steps", startAt: at(0), endAt: at(1) };
		await business.tell("update", { id: visits[0].id, fields });
		await business.tell("set", { now: new Date(Date.now() + 86_400_000).toISOString() });
		await page.clock.fastForward("24:00:00");
		await expect(carousel).toContainText("Salt the steps");
		await expect(page.getByText("Data could not load")).toBeHidden();
	});

test("the next user of the phone sees nothing of the previous user's day", async ({
	page,
	context,
	business,
}) => {
	await loadDay(page);
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Logout").click();
	// Once more, to confirm.
	await button(page, "Logout").click();
	await expect(page.getByTestId("TSL-LandingLogIn-Button")).toBeVisible();
	const stored = () => page.evaluate(() => JSON.stringify(localStorage));
	await expect.poll(stored).not.toContain("Kowalchuk");
	await logIn(page, business.email("dana"));
	await expect.poll(() => keptAnswers(page), { timeout: 15_000 }).toContain("SchedulePrefetch");
	expect(await stored()).not.toContain("Kowalchuk");
	await page.close();

	const cellar = await startInCellar(context);
	await expect(cellar.getByText("Harriet Bloom").first()).toBeVisible();
	await expect(cellar.getByText("Kowalchuk")).toBeHidden();
});
