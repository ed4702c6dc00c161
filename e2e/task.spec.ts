/*
 * Checks tasks through the app and through the service's records: changing a weekly series,
 * completing a task on a breaking connection, and finding a new task on the schedule. The series
 * test types local times and compares them with the stored ones, which are seven hours ahead. Its
 * second change builds on the result of the first.
 */
import { TZDate } from "@date-fns/tz";
import { format } from "date-fns";
import { BUSINESS_TIME_ZONE } from "./businessTime";
import { button, enterDateOrTime, expect, openScreen, test } from "./walk";

test("a weekly task keeps its Mondays when its hour changes, and one alone can be moved", async ({
	page,
	business,
}) => {
	// Cut to the minute, these times sort as text in the order of time, so index 0 is the earliest
	// task.
	const loadStartTimes = async (): Promise<string[]> =>
		(await business.control("records", { type: "Task" }))
			.filter(({ title }: { title: string }) => title === "Clean the trailer")
			.map(({ startAt }: { startAt: string }) => startAt.slice(0, 16))
			.sort();
	await page.goto("/");
	await openScreen(page, "TaskCreate");
	await page.getByLabel("Title", { exact: true }).fill("Clean the trailer");
	// This date is a Monday, which the repetition chosen below refers to.
	await enterDateOrTime(page, "Date", "2027-01-04");
	await enterDateOrTime(page, "Time", "09:00");
	await page.getByRole("combobox").selectOption("Every week on Monday");
	await button(page, "Save").click();
	await expect(button(page, "Complete Task")).toBeVisible();
	const timesBefore = await loadStartTimes();
	expect(timesBefore.slice(0, 3)).toEqual([
		"2027-01-04T16:00",
		"2027-01-11T16:00",
		"2027-01-18T16:00",
	]);

	// The question about the recurring task comes only after the save. Waiting for the editor to
	// close keeps the records from being read too early.
	const changeSchedule = async (label: string, value: string, answer: string) => {
		await button(page, /^Summary/).click();
		await enterDateOrTime(page, label, value);
		await button(page, "Save Schedule").click();
		await expect(page.getByText("This is a recurring task...")).toBeVisible();
		await button(page, answer).click();
		await expect(button(page, "Save Schedule")).toBeHidden();
	};
	await changeSchedule("Start time", "10:00", "Update all future tasks");
	const timesAfterChange = await loadStartTimes();
	// An equal count and equal days show that the series was changed in place, with no task lost,
	// doubled or moved to another day.
	expect(timesAfterChange).toHaveLength(timesBefore.length);
	expect(timesAfterChange.map((time) => time.slice(0, 10))).toEqual(
		timesBefore.map((time) => time.slice(0, 10)),
	);
	// 10:00 is stored as 17:00. The second task is checked because the change was made on the
	// first.
	expect(timesAfterChange[1]).toBe("2027-01-11T17:00");

	await changeSchedule("Date", "2027-01-06", "Update only this task");
	// Wednesday the 6th still sorts before the 11th, so the moved task stays first. It keeps the
	// hour from the change before.
	expect(await loadStartTimes()).toEqual(["2027-01-06T17:00", ...timesAfterChange.slice(1)]);
});

test("a task that is completed while the connection breaks shows the service's state", async ({
	page,
	business,
}) => {
	const [task] = await business.control("records", { type: "Task" });
	await page.goto("/");
	await openScreen(page, `TaskView ${task.id}`);
	const operation = "TaskEditCompleteness";
	await business.control("fail", { operation, kind: "dropDuring", ms: 500, takes: 3000, times: 1 });
	await button(page, "Complete Task").click();
	await expect(button(page, "Completed")).toBeVisible();
	// One entry means that the app found out the state without sending the change again.
	expect(await business.control("log", { operation })).toHaveLength(1);
});

test.describe("a worker", () => {
	test.use({ person: "ben" });

	test("finds the task that he has made for today on his schedule", async ({ page }) => {
		await page.goto("/");
		await button(page, "Show quick create menu").click();
		await button(page, "Create Task").click();
		await page.getByLabel("Title", { exact: true }).fill("Buy two-stroke oil");
		// Today is taken in the business's time zone, because near midnight the machine's own date
		// can be a day off.
		await enterDateOrTime(
			page,
			"Date",
			format(new TZDate(Date.now(), BUSINESS_TIME_ZONE), "yyyy-MM-dd"),
		);
		await button(page, "Save").click();
		await expect(button(page, "Complete Task")).toBeVisible();
		await page.getByRole("tab", { name: "Schedule" }).click();
		await page.getByText("List", { exact: true }).click();
		await expect(button(page, /Buy two-stroke oil/)).toBeVisible();
	});
});
