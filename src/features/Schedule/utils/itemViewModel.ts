import { MINIMUM_DURATION, MINUTE_SCALE, SCHEDULE_GRID_EMPTY_TOPBOX } from "./constants";
import type { ScheduledItem } from "./toScheduledItem";

const MINUTE_MS = 60_000;
const DAY_END_MS = 24 * 60 * MINUTE_MS - 1;

/**
 * The clock's local time as a number. Differences of these are differences on the clock, even on days when the clocks
 * change.
 */
const toClockTime = (date: Date) =>
	Date.UTC(
		date.getFullYear(),
		date.getMonth(),
		date.getDate(),
		date.getHours(),
		date.getMinutes(),
		date.getSeconds(),
		date.getMilliseconds(),
	);
const toClockMidnight = (date: Date) =>
	Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());

/** Whether an appointment takes place on a day. One that ends at midnight isn't on the next day. */
export function isOnDay({ startAtDate, endAtDate }: ScheduledItem, day: Date): boolean {
	const midnight = toClockMidnight(day);
	const firstDay = toClockMidnight(startAtDate);
	return firstDay === midnight || (firstDay < midnight && midnight < toClockTime(endAtDate));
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
		const midnight = toClockMidnight(day);
		const start = toClockTime(item.startAtDate) - midnight;
		const end = toClockTime(item.endAtDate) - midnight;
		const earliestEnd = start + MINIMUM_DURATION * MINUTE_MS;
		this.renderableStart = Math.max(0, start);
		// An item that begins shortly before midnight keeps its minimum height.
		this.renderableEnd = end < earliestEnd ? earliestEnd : Math.min(end, DAY_END_MS);
		this.renderableDuration = Math.trunc((this.renderableEnd - this.renderableStart) / MINUTE_MS);
	}

	get startMinute(): number {
		return Math.trunc(this.renderableStart / MINUTE_MS);
	}
}

const collator = new Intl.Collator();

/** Earlier ones first, then longer ones, then by title. */
export const compareScheduled = (a: ScheduledItemViewModel, b: ScheduledItemViewModel): number =>
	a.renderableStart - b.renderableStart ||
	b.renderableDuration - a.renderableDuration ||
	collator.compare(a.title, b.title);

const MAX_COLUMNS = 64;

/**
 * Places overlapping appointments side by side. Those that overlap, also through others, share one width; a column
 * that becomes free is used again. Sorts the list.
 */
export function stackItems(items: ScheduledItemViewModel[]): void {
	items.sort(compareScheduled);
	let overlappingItems: ScheduledItemViewModel[] = [];
	let group: ScheduledItemViewModel[] = [];
	let isColumnTaken: boolean[] = [];
	let maxConcurrency = 0;
	const closeGroup = () => {
		for (const item of group) item.maxGroupConcurrency = maxConcurrency;
		group = [];
		isColumnTaken = [];
		maxConcurrency = 0;
	};

	for (const item of items) {
		overlappingItems = overlappingItems.filter((other) => {
			const isOverlapping = other.renderableEnd > item.renderableStart;
			if (!isOverlapping) isColumnTaken[other.column] = false;
			return isOverlapping;
		});
		if (overlappingItems.length === 0) closeGroup();
		let column = 0;
		while (column < MAX_COLUMNS && isColumnTaken[column]) column++;
		item.column = column;
		// The last column holds all that have no column of their own.
		if (column < MAX_COLUMNS) isColumnTaken[column] = true;
		overlappingItems.push(item);
		group.push(item);
		maxConcurrency = Math.max(maxConcurrency, overlappingItems.length);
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
