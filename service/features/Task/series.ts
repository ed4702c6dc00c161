import { addDays, differenceInCalendarDays } from "date-fns";
import { dateInDays, inTimeZoneOf, iso } from "../../core/dates";
import type { Records } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";
import { daysOfRule, lastDayOf } from "../JobCreate/recurrence";

const DAY_MS = 86_400_000;

/** The number of calendar days between two instants, in the business's time zone. */
const daysBetween = (from: string, to: string, now: Date): number =>
	differenceInCalendarDays(inTimeZoneOf(now, to), inTimeZoneOf(now, from));

/** The task's times that many days later, at the same hours in the business's time zone. */
function timesLater({ startAt, endAt, allDay }: Row, days: number, now: Date): Fields {
	const later = (instant: string | null) =>
		instant ? iso(addDays(inTimeZoneOf(now, instant), days)) : null;
	return { startAt: later(startAt), endAt: later(endAt), allDay };
}

/** The later tasks of the same series. */
export function laterTasks(task: Row, db: Records): Row[] {
	if (!task.seriesId || !task.startAt) return [];
	return db
		.where("Task", "seriesId", task.seriesId)
		.filter(({ id, startAt }) => id !== task.id && startAt >= task.startAt);
}

/** Creates the tasks after the first one: for one year, or for five if they repeat once a year. */
function createSeries(task: Row, rule: string, { db, now }: Context): void {
	const firstDay = dateInDays(inTimeZoneOf(now, task.startAt), 0);
	const lastDay = lastDayOf(firstDay, rule.includes("YEARLY") ? 5 : 1, "YEARS");
	const series = db.create("TaskSeries", { rule });
	db.update(task, { seriesId: series.id });
	const { id: _, __typename, ...fields } = task;
	for (const day of daysOfRule(rule, lastDay)) {
		if (day <= firstDay) continue;
		const days = (Date.parse(day) - Date.parse(firstDay)) / DAY_MS;
		db.create("Task", {
			...fields,
			...timesLater(task, days, now),
			isComplete: false,
			completedAt: null,
		});
	}
}

/** Repeats the task by this rule. Without a rule, or a time to start at, it doesn't repeat. */
export function repeatTask(task: Row, rule: string | null | undefined, context: Context): void {
	if (rule && task.startAt) createSeries(task, rule, context);
}

/** Changes the task and the later ones of its series. They keep their distance in days from it if it is moved. */
export function changeSeries(task: Row, changes: Fields, { db, now }: Context): void {
	const otherTasks = laterTasks(task, db);
	const startBefore = task.startAt;
	db.update(task, changes);
	const { startAt, endAt: _, allDay: __, ...changesOfAll } = changes;
	for (const otherTask of otherTasks) {
		const days = startAt && daysBetween(startBefore, otherTask.startAt, now);
		const times = startAt ? timesLater(task, days, now) : {};
		db.update(otherTask, { ...changesOfAll, ...times });
	}
}

/** Excludes this task's day in the rule of its series. */
export function excludeFromSeries(task: Row, { db, now }: Context): void {
	const series = db.get(task.seriesId);
	if (!series || !task.startAt) return;
	const day = dateInDays(inTimeZoneOf(now, task.startAt), 0).replaceAll("-", "");
	db.update(series, { rule: `${series.rule}\nEXDATE:${day}T000000Z` });
}
