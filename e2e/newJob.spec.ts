/*
 * Creates jobs through the form and compares the visits that the service then holds with what the
 * form showed. Each test that counts takes a list of records before it saves, and
 * `findAddedRecords` subtracts that list afterwards. `loseOneResponseEach` works in the browser's
 * network layer, so the service knows nothing of the loss. Dates are computed in the business's
 * time zone, because the machine that runs the tests may already be in another day.
 */
import { TZDate } from "@date-fns/tz";
import type { Page } from "@playwright/test";
import { addMonths, format, setDate, setHours } from "date-fns";
import { BUSINESS_TIME_ZONE } from "./businessTime";
import { type Business, button, enterDateOrTime, expect, openScreen, test } from "./walk";

/**
 * The form in which the calendar labels its days, with two digits for the day: the fifth of May is
 * "May 05" and the year.
 */
const dayName = (date: Date) => format(date, "MMMM dd yyyy");

/**
 * The service does what it is asked, but one answer of each operation gets lost. If the connection itself broke, the
 * browser might repeat the request without telling the app.
 */
async function loseOneResponseEach(page: Page, operations: string[]) {
	// Shared by all calls of the handler below. Each name is taken out at its first match, so a
	// repeat of the same operation goes through.
	const pendingOperations = new Set(operations);
	await page.route(/graphql/, async (route) => {
		const requestBody = route.request().postData() ?? "";
		// The closing quote is part of the search text, so a longer operation name that begins the
		// same way doesn't match. A request without a body is compared as an empty string and
		// matches nothing.
		const operation = [...pendingOperations].find((name) =>
			requestBody.includes(`"operationName":"${name}"`),
		);
		if (!operation) return route.fallback();
		// Happens before the first await, so a repeat that arrives while this request is running
		// isn't caught as well.
		pendingOperations.delete(operation);
		// Waits for the service to finish its work. Only then is the request aborted, so the
		// records exist although the app sees a failure.
		await route.fetch();
		await route.abort("connectionreset");
	});
}

/** The records that were added since `recordsBefore`. */
async function findAddedRecords(business: Business, type: string, recordsBefore: { id: string }[]) {
	const all: { id: string; startAt: string; endAt: string }[] = await business.control("records", {
		type,
	});
	// Compares ids, so a record that was merely changed since then doesn't count as added.
	return all.filter(({ id }) => !recordsBefore.some((recordBefore) => recordBefore.id === id));
}

test("a weekly job from a free time in the schedule has as many visits as the form says", async ({
	page,
	business,
}) => {
	const visitsBefore = await business.control("records", { type: "Visit" });
	// Must match the weekday in the form's option "Every week on …", which follows the business's
	// time zone.
	const today = format(new TZDate(Date.now(), BUSINESS_TIME_ZONE), "EEEE");
	await page.goto("/");
	await page.getByRole("tab", { name: "Schedule" }).click();
	await page.getByTestId("hourIndex-9").last().tap();
	await page.getByText("New job", { exact: true }).filter({ visible: true }).click();

	await button(page, "Select Existing Client").click();
	await page.getByPlaceholder("Search clients").fill("Harriet");
	await button(page, /Harriet Bloom/)
		.last()
		.click();
	await page.getByLabel("Job title input").fill("Snow clearing");
	const recurrenceField = page.getByLabel("Repeating schedule selector");
	// The day that is already selected would get no visit.
	await recurrenceField.selectOption({ label: "As needed - we won't prompt you" });
	await button(page, "Save").click();
	await expect(page.getByText("Create unscheduled job?")).toBeVisible();
	// Cancel leaves the form as it was, so the test can go on to choose a weekly schedule.
	await button(page, "Cancel").click();
	await recurrenceField.selectOption({ label: `Every week on ${today}` });
	await button(page, /^Team/).click();
	await page.getByRole("checkbox", { name: "Dana Whitehorse" }).click();
	await button(page, "Save Team").click();
	// Has to be read before saving, because the form is left afterwards. The number of visits made
	// must occur in this text.
	const summary = await page.getByLabel("Date summary").first().innerText();
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	await expect(page.getByText("Snow clearing").filter({ visible: true }).first()).toBeVisible();

	const visits = await findAddedRecords(business, "Visit", visitsBefore);
	expect(summary).toContain(String(visits.length));
	await page.goBack();
	const visitBlock = page.getByText("Snow clearing").filter({ visible: true });
	await expect(visitBlock).toHaveCount(1);
	const hourRow = page.getByTestId("hourIndex-9").last();
	const [blockPosition, hourPosition] = [
		await visitBlock.boundingBox(),
		await hourRow.boundingBox(),
	];
	// Compares heights on the page: the visit must begin within 12 pixels of the hour row that was
	// tapped.
	expect(Math.abs((blockPosition?.y ?? 0) - (hourPosition?.y ?? 0))).toBeLessThan(12);
});

test("a half-typed job is still there after the phone has ended the app", async ({ page }) => {
	await page.goto("/");
	const openNewJob = async () => {
		await button(page, "Show quick create menu").click();
		await button(page, "Create Job").click();
	};
	await openNewJob();
	await page.getByLabel("First name").fill("Ada");
	await page.getByLabel("Job title input").fill("Snow clearing");
	const readStorage = () => page.evaluate(() => JSON.stringify(localStorage));
	// The draft is written some time after the typing. Ending the app before both texts are stored
	// would test nothing but the delay.
	await expect.poll(readStorage).toContain("Snow clearing");
	await expect.poll(readStorage).toContain("Ada");

	await page.goto("/");
	await openNewJob();
	await expect(page.getByLabel("Job title input")).toHaveValue("Snow clearing");
	await expect(page.getByLabel("First name")).toHaveValue("Ada");
});

test("a client, a job and its visits are created once, though all answers get lost", async ({
	page,
	business,
}) => {
	// The order matters: `recordsBefore` is looked up by position, and the counts at the end are
	// listed in the same order.
	const createdTypes = ["Client", "Job", "Visit"];
	const recordsBefore = await Promise.all(
		createdTypes.map((type) => business.control("records", { type })),
	);
	await page.goto("/");
	await openScreen(page, "JobCreate");
	await page.getByLabel("First name").fill("Ada");
	await page.getByLabel("Property address").first().fill("5 Analytical Way");
	// Days of the next month lie in the future whatever today is. `addMonths` stays within that
	// month even from the 31st, so the 10th to the 12th are the days on display.
	await button(page, "Next month").click();
	const next = addMonths(new TZDate(Date.now(), BUSINESS_TIME_ZONE), 1);
	for (const day of [10, 11, 12]) await button(page, dayName(setDate(next, day))).click();
	// Set up after the form has been filled in, so that it meets only the requests of the save.
	await loseOneResponseEach(page, ["inlineClientCreate", "jobCreate", "VisitCreate"]);

	const countAddedRecords = async () =>
		(
			await Promise.all(
				createdTypes.map((type, at) => findAddedRecords(business, type, recordsBefore[at])),
			)
		).map(({ length }) => length);
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	// One client, one job and a visit for each of the three days. A repeat that was carried out
	// again would raise one of the numbers.
	expect(await countAddedRecords()).toEqual([1, 1, 3]);
});

test("a weekly job that moves to another day is still weekly, and its picked end stays", async ({
	page,
	business,
}) => {
	const visitsBefore = await business.control("records", { type: "Visit" });
	// Late in the evening, the form suggests no time.
	const noon = setHours(new TZDate(Date.now(), BUSINESS_TIME_ZONE), 12);
	// Sets the clock of the page only, and has to come before the page loads. The test computes
	// its own dates from the same `noon`, so both agree on the month.
	await page.clock.install({ time: noon });
	await page.goto("/");
	await openScreen(page, "JobCreate");
	await page.getByLabel("First name").fill("Ada");
	await page.getByLabel("Property address").first().fill("5 Analytical Way");
	await button(page, "Next month").click();
	const next = addMonths(noon, 1);
	const [day, laterDay] = [10, 12].map((date) => setDate(next, date)) as [Date, Date];
	await button(page, dayName(day)).click();
	const recurrenceField = page.getByLabel("Repeating schedule selector");
	await recurrenceField.selectOption({ label: `Every week on ${format(day, "EEEE")}` });
	await enterDateOrTime(page, "End time", "16:00");

	// Now two days are selected, and the field for repeating is hidden. Pressing the first day
	// again takes it out, which leaves the later day alone: the job has moved from the 10th to the
	// 12th.
	await button(page, dayName(laterDay)).click();
	await expect(recurrenceField).toBeHidden();
	await button(page, dayName(day)).click();
	// The end was picked before the start. Changing the start must not shift it, so it is still
	// 16:00 at the end.
	await enterDateOrTime(page, "Start time", "14:00");
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	const visits = await findAddedRecords(business, "Visit", visitsBefore);
	// A job that had lost its weekly schedule during the move would have a single visit.
	expect(visits.length).toBeGreaterThan(20);
	const formatTime = (time: string) =>
		format(new TZDate(time, BUSINESS_TIME_ZONE), "yyyy-MM-dd HH:mm");
	// The times are text in one format, so comparing them as text puts the earliest visit first.
	// It must be on the 12th, from 14:00 to 16:00 in the business's time zone.
	const firstVisit = visits.sort((one, other) => one.startAt.localeCompare(other.startAt))[0];
	expect([firstVisit?.startAt, firstVisit?.endAt].map((time) => formatTime(time ?? ""))).toEqual(
		["14:00", "16:00"].map((time) => `${format(laterDay, "yyyy-MM-dd")} ${time}`),
	);
});
