import { TZDate } from "@date-fns/tz";
import type { Page } from "@playwright/test";
import { addMonths, format, setDate, setHours } from "date-fns";
import { type Business, button, expect, openScreen, pick, test } from "./walk";

const dayName = (date: Date) => format(date, "MMMM dd yyyy");

/**
 * The service does what it is asked, but one answer of each operation gets lost. If the connection itself broke, the
 * browser might repeat the request without telling the app.
 */
async function loseAnswers(page: Page, operations: string[]) {
	const due = new Set(operations);
	await page.route(/graphql/, async (route) => {
		const sent = route.request().postData() ?? "";
		const operation = [...due].find((name) => sent.includes(`"operationName":"${name}"`));
		if (!operation) return route.fallback();
		due.delete(operation);
		await route.fetch();
		await route.abort("connectionreset");
	});
}

/** The records that were added since `before`. */
async function added(business: Business, type: string, before: { id: string }[]) {
	const all: { id: string; startAt: string; endAt: string }[] = await business.tell("records", {
		type,
	});
	return all.filter(({ id }) => !before.some((held) => held.id === id));
}

test("a weekly job from a free time in the schedule has as many visits as the form says", async ({
	page,
	business,
}) => {
	const before = await business.tell("records", { type: "Visit" });
	const today = format(new TZDate(Date.now(), "America/Boise"), "EEEE");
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
	const repeating = page.getByLabel("Repeating schedule selector");
	// The day that is already selected would get no visit.
	await repeating.selectOption({ label: "As needed - we won't prompt you" });
	await button(page, "Save").click();
	await expect(page.getByText("Create unscheduled job?")).toBeVisible();
	await button(page, "Cancel").click();
	await repeating.selectOption({ label: `Every week on ${today}` });
	await button(page, /^Team/).click();
	await page.getByRole("checkbox", { name: "Dana Whitehorse" }).click();
	await button(page, "Save Team").click();
	const summary = await page.getByLabel("Date summary").first().innerText();
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	await expect(page.getByText("Snow clearing").filter({ visible: true }).first()).toBeVisible();

	const visits = await added(business, "Visit", before);
	expect(summary).toContain(String(visits.length));
	await page.goBack();
	const block = page.getByText("Snow clearing").filter({ visible: true });
	await expect(block).toHaveCount(1);
	const hour = page.getByTestId("hourIndex-9").last();
	const [at, slot] = [await block.boundingBox(), await hour.boundingBox()];
	expect(Math.abs((at?.y ?? 0) - (slot?.y ?? 0))).toBeLessThan(12);
});

test("a half-typed job is still there after the phone has ended the app", async ({ page }) => {
	await page.goto("/");
	const begin = async () => {
		await button(page, "Show quick create menu").click();
		await button(page, "Create Job").click();
	};
	await begin();
	await page.getByLabel("First name").fill("Ada");
	await page.getByLabel("Job title input").fill("Snow clearing");
	const kept = () => page.evaluate(() => JSON.stringify(localStorage));
	await expect.poll(kept).toContain("Snow clearing");
	await expect.poll(kept).toContain("Ada");

	await page.goto("/");
	await begin();
	await expect(page.getByLabel("Job title input")).toHaveValue("Snow clearing");
	await expect(page.getByLabel("First name")).toHaveValue("Ada");
});

test("a client, a job and its visits are created once, though all answers get lost", async ({
	page,
	business,
}) => {
	const kinds = ["Client", "Job", "Visit"];
	const before = await Promise.all(kinds.map((type) => business.tell("records", { type })));
	await page.goto("/");
	await openScreen(page, "JobCreate");
	await page.getByLabel("First name").fill("Ada");
	await page.getByLabel("Property address").first().fill("5 Analytical Way");
	await button(page, "Next month").click();
	const next = addMonths(new TZDate(Date.now(), "America/Boise"), 1);
	for (const day of [10, 11, 12]) await button(page, dayName(setDate(next, day))).click();
	await loseAnswers(page, ["inlineClientCreate", "jobCreate", "VisitCreate"]);

	const made = async () =>
		(await Promise.all(kinds.map((type, at) => added(business, type, before[at])))).map(
			({ length }) => length,
		);
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	expect(await made()).toEqual([1, 1, 3]);
});

test("a weekly job that moves to another day is still weekly, and its picked end stays", async ({
	page,
	business,
}) => {
	const before = await business.tell("records", { type: "Visit" });
	// Late in the evening, the form suggests no time.
	const noon = setHours(new TZDate(Date.now(), "America/Boise"), 12);
	await page.clock.install({ time: noon });
	await page.goto("/");
	await openScreen(page, "JobCreate");
	await page.getByLabel("First name").fill("Ada");
	await page.getByLabel("Property address").first().fill("5 Analytical Way");
	await button(page, "Next month").click();
	const next = addMonths(noon, 1);
	const [day, later] = [10, 12].map((date) => setDate(next, date)) as [Date, Date];
	await button(page, dayName(day)).click();
	const recurrence = page.getByLabel("Repeating schedule selector");
	await recurrence.selectOption({ label: `Every week on ${format(day, "EEEE")}` });
	await pick(page, "End time", "16:00");

	await button(page, dayName(later)).click();
	await expect(recurrence).toBeHidden();
	await button(page, dayName(day)).click();
	await pick(page, "Start time", "14:00");
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	const visits = await added(business, "Visit", before);
	expect(visits.length).toBeGreaterThan(20);
	const hour = (time: string) => format(new TZDate(time, "America/Boise"), "yyyy-MM-dd HH:mm");
	const first = visits.sort((one, other) => one.startAt.localeCompare(other.startAt))[0];
	expect([first?.startAt, first?.endAt].map((time) => hour(time ?? ""))).toEqual(
		["14:00", "16:00"].map((time) => `${format(later, "yyyy-MM-dd")} ${time}`),
	);
});
