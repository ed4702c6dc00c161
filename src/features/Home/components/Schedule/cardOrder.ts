import { addMinutes } from "date-fns";
import { sortScheduleItems } from "@/features/Schedule";
import type { ScheduleCard } from "./scheduleCards";

const toSortableItem = (card: ScheduleCard) => ({
	...card,
	startAtDate: card.startAtDate ?? new Date(0),
});

/** Appointments with a time come before those without: mixed, they have no consistent order. */
export const compareByTime = (a: ScheduleCard, b: ScheduleCard): number =>
	Number(a.allDay) - Number(b.allDay) || sortScheduleItems(toSortableItem(a), toSortableItem(b));

/** Completed cards come before open ones. */
export const sortCards = (cards: readonly ScheduleCard[]): ScheduleCard[] =>
	[...cards].sort((a, b) => Number(b.isComplete) - Number(a.isComplete) || compareByTime(a, b));

const NEXT_BEFORE_START_MINUTES = 30;

/**
 * The open appointment to go to next; expects cards in order. One with a time is next shortly before it starts. Until
 * then, the work without a time goes on.
 */
export function findNextOpenCard(
	cards: readonly ScheduleCard[],
	now: Date,
): ScheduleCard | undefined {
	const openCards = cards.filter(({ isComplete }) => !isComplete);
	const soonTime = +addMinutes(now, NEXT_BEFORE_START_MINUTES);
	const getStartTime = ({ allDay, startAtDate }: ScheduleCard) =>
		allDay || !startAtDate ? Infinity : +startAtDate;
	const dueCard = openCards.find((card) => getStartTime(card) <= soonTime);
	if (dueCard) return dueCard;
	const anytimeCard = openCards.find((card) => getStartTime(card) === Infinity);
	return anytimeCard ?? openCards[0];
}

/** Expects sorted cards: finds the one with the user's running timer, else the next open one. */
export function getIndexOfNextActiveCard(
	cards: readonly ScheduleCard[],
	userId: string | undefined,
	now: Date,
): number {
	const runningCard = cards.find(({ timer }) => timer?.ticking && timer.user.id === userId);
	const nextCard = runningCard ?? findNextOpenCard(cards, now);
	return nextCard ? cards.indexOf(nextCard) : 0;
}
