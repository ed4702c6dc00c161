import { MINIMUM_DURATION, MINUTE_SCALE, SCHEDULE_GRID_EMPTY_TOPBOX } from "./constants";
import type { ScheduledItem } from "./toScheduledItem";

const MINUTE = 60_000;
const DAY_END = 24 * 60 * MINUTE - 1;

/**
 * The clock's local time as a number. Differences of these are differences on the clock, even on days when the clocks
 * change.
 */
const wallTime = (date: Date) =>
	Date.UTC(
		date.getFullYear(),
		date.getMonth(),
		date.getDate(),
		date.getHours(),
		date.getMinutes(),
		date.getSeconds(),
		date.getMilliseconds(),
	);
const wallMidnight = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());

/** Whether an appointment takes place on a day. One that ends at midnight isn't on the next day. */
export function isOnDay({ startAtDate, endAtDate }: ScheduledItem, day: Date): boolean {
	const midnight = wallMidnight(day);
	const first = wallMidnight(startAtDate);
	return first === midnight || (first < midnight && midnight < wallTime(endAtDate));
}

export class ItemViewModel {
	constructor(readonly scheduledItem: ScheduledItem) {}
	get title(): string {
		return this.scheduledItem.title ?? "";
	}
}

/** An appointment without a time. */
export class AnytimeItemViewModel extends ItemViewModel {}

/** The part of an appointment that is drawn in the column of one day. */
export class ScheduledItemViewModel extends ItemViewModel {
	/** From the left, beginning with 0. */
	column = 0;
	/** The number of columns in its group. */
	maxGroupConcurrency = 0;
	/** Milliseconds on the clock since the day's midnight. */
	readonly renderableStart: number;
	readonly renderableEnd: number;
	/** Whole minutes. */
	readonly renderableDuration: number;

	constructor(item: ScheduledItem, day: Date) {
		super(item);
		const midnight = wallMidnight(day);
		const start = wallTime(item.startAtDate) - midnight;
		const end = wallTime(item.endAtDate) - midnight;
		const shortest = start + MINIMUM_DURATION * MINUTE;
		this.renderableStart = Math.max(0, start);
		// An item that begins shortly before midnight keeps its minimum height.
		this.renderableEnd = end < shortest ? shortest : Math.min(end, DAY_END);
		this.renderableDuration = Math.trunc((this.renderableEnd - this.renderableStart) / MINUTE);
	}

	get startMinute(): number {
		return Math.trunc(this.renderableStart / MINUTE);
	}
}

const collator = new Intl.Collator();

/** Earlier ones first, then longer ones, then by title. */
export const compareScheduled = (a: ScheduledItemViewModel, b: ScheduledItemViewModel): number =>
	a.renderableStart - b.renderableStart ||
	b.renderableDuration - a.renderableDuration ||
	collator.compare(a.title, b.title);

const COLUMNS = 64;

/**
 * Places overlapping appointments side by side. Those that overlap, also through others, share one width; a column
 * that becomes free is used again. Sorts the list.
 */
export function stackItems(items: ScheduledItemViewModel[]): void {
	items.sort(compareScheduled);
	let current: ScheduledItemViewModel[] = [];
	let group: ScheduledItemViewModel[] = [];
	let isTaken: boolean[] = [];
	let most = 0;
	const closeGroup = () => {
		for (const item of group) item.maxGroupConcurrency = most;
		group = [];
		isTaken = [];
		most = 0;
	};

	for (const item of items) {
		current = current.filter((other) => {
			const goesOn = other.renderableEnd > item.renderableStart;
			if (!goesOn) isTaken[other.column] = false;
			return goesOn;
		});
		if (current.length === 0) closeGroup();
		let column = 0;
		while (column < COLUMNS && isTaken[column]) column++;
		item.column = column;
		// The last column holds all that have no column of their own.
		if (column < COLUMNS) isTaken[column] = true;
		current.push(item);
		group.push(item);
		most = Math.max(most, current.length);
	}
	closeGroup();
}

/**
 * The position of a stacked appointment: from the grid's top, and in per cent of the column. Plain numbers, so that a
 * block that stays where it is doesn't rerender.
 */
export function getPosition(model: ScheduledItemViewModel) {
	const width = 100 / model.maxGroupConcurrency;
	return {
		top: Math.floor(model.startMinute * MINUTE_SCALE) + SCHEDULE_GRID_EMPTY_TOPBOX,
		height: Math.floor(model.renderableDuration * MINUTE_SCALE),
		width,
		left: model.column * width,
	};
}
