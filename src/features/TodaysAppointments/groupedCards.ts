import { type Person, type TodaysAppointmentItem, UNASSIGNED } from "./appointment";
import {
	APPOINTMENT_STATUS_GROUP,
	type AppointmentGroup,
	type AppointmentStatus,
	appointmentGroups,
	appointmentStatus,
	getTimers,
	isLate,
	type TickingTimer,
} from "./appointmentStatus";

type EmptyMessage =
	"emptyComplete" | "emptyActive" | "emptyPending" | "dayNotStarted" | "dayIsCompleted";

interface CardData {
	id: string;
	/** The groups that the card stands for. Only an empty card can stand for several. */
	groups: readonly AppointmentGroup[];
}
interface AppointmentCardData extends CardData {
	type: "appointment";
	status: AppointmentStatus;
	appointment: TodaysAppointmentItem;
	/** The timer of the row's member. */
	timer?: TickingTimer;
}
interface EmptyCardData extends CardData {
	type: "empty";
	message: EmptyMessage;
}
export type CarouselCard = AppointmentCardData | EmptyCardData;

/** One member's day. */
export interface GroupedCards {
	person: Person;
	cards: CarouselCard[];
	/** The index at which each group begins. */
	firstIndexes: Record<AppointmentGroup, number>;
}

interface RowEntry extends Pick<AppointmentCardData, "appointment" | "status" | "timer"> {
	/** Whether any member's timer runs on it. */
	hasTeamTimer: boolean;
}

const getDuration = ({ startAt = 0, endAt = 0 }: TodaysAppointmentItem) => endAt - startAt;

const compareByTime = (a: TodaysAppointmentItem, b: TodaysAppointmentItem) =>
	(a.startAt ?? 0) - (b.startAt ?? 0) || getDuration(a) - getDuration(b);

const compareByOrder = (a: TodaysAppointmentItem, b: TodaysAppointmentItem) =>
	a.overrideOrder - b.overrideOrder || a.routingOrder - b.routingOrder;

function compareAppointments(a: TodaysAppointmentItem, b: TodaysAppointmentItem): number {
	if (a.allDay !== b.allDay) return a.allDay ? 1 : -1;
	const difference = a.allDay ? compareByOrder(a, b) : compareByTime(a, b);
	return difference || a.id - b.id;
}

/** Late ones come first, then those with a running timer, then by time, and last those without a time. */
const compareEntries = (a: RowEntry, b: RowEntry): number =>
	Number(isLate(b.status)) - Number(isLate(a.status)) ||
	Number(Boolean(b.timer)) - Number(Boolean(a.timer)) ||
	Number(b.hasTeamTimer) - Number(a.hasTeamTimer) ||
	compareAppointments(a.appointment, b.appointment);

const emptyMessages = {
	complete: "emptyComplete",
	active: "emptyActive",
	pending: "emptyPending",
} as const satisfies Record<AppointmentGroup, EmptyMessage>;

const createEmptyCard = (
	message: EmptyMessage,
	groups: readonly AppointmentGroup[],
): EmptyCardData => ({ id: message, type: "empty", message, groups });

/** Two empty groups side by side share one card. */
function joinEmptyCards(cards: CarouselCard[]): CarouselCard[] {
	const areEmpty = (pair: CarouselCard[]) =>
		pair.length === 2 && pair.every(({ type }) => type === "empty");
	if (areEmpty(cards.slice(0, 2)))
		return [createEmptyCard("dayNotStarted", ["complete", "active"]), ...cards.slice(2)];
	if (areEmpty(cards.slice(-2)))
		return [...cards.slice(0, -2), createEmptyCard("dayIsCompleted", ["active", "pending"])];
	return cards;
}

const toAppointmentCard = ({ appointment, status, timer }: RowEntry): AppointmentCardData => ({
	id: `${appointment.type} ${appointment.id}`,
	type: "appointment",
	groups: [APPOINTMENT_STATUS_GROUP[status]],
	status,
	appointment,
	timer,
});

function getCardsOfGroup(group: AppointmentGroup, entries: readonly RowEntry[]): CarouselCard[] {
	const groupEntries = entries.filter(({ status }) => APPOINTMENT_STATUS_GROUP[status] === group);
	if (groupEntries.length === 0) return [createEmptyCard(emptyMessages[group], [group])];
	return groupEntries.sort(compareEntries).map(toAppointmentCard);
}

function toRow(person: Person, entries: readonly RowEntry[]): GroupedCards {
	const cards = joinEmptyCards(
		appointmentGroups.flatMap((group) => getCardsOfGroup(group, entries)),
	);
	const findFirstIndex = (group: AppointmentGroup) =>
		cards.findIndex(({ groups }) => groups.includes(group));
	return {
		person,
		cards,
		firstIndexes: {
			complete: findFirstIndex("complete"),
			active: findFirstIndex("active"),
			pending: findFirstIndex("pending"),
		},
	};
}

const collator = new Intl.Collator();

/** Rows by name; unassigned work comes last. */
const comparePeople = (a: Person, b: Person) =>
	Number(a.id === UNASSIGNED) - Number(b.id === UNASSIGNED) ||
	collator.compare(a.name, b.name) ||
	a.id - b.id;

/** A row for each member with work today; shared work is in the row of every member who does it. */
export function calculateGroupedCards(
	now: number,
	appointments: readonly TodaysAppointmentItem[],
	timers: readonly TickingTimer[],
): GroupedCards[] {
	const rows = new Map<number, { person: Person; entries: RowEntry[] }>();
	for (const appointment of appointments) {
		const status = appointmentStatus(now, appointment, timers);
		const appointmentTimers = getTimers(appointment, timers);
		const { assignedTo } = appointment;
		const people = assignedTo.length > 0 ? assignedTo : [{ id: UNASSIGNED, name: "" }];
		for (const person of people) {
			const row = rows.get(person.id) ?? { person, entries: [] };
			rows.set(person.id, row);
			row.entries.push({
				appointment,
				status,
				timer: appointmentTimers.find(({ user }) => user === person.id),
				hasTeamTimer: appointmentTimers.length > 0,
			});
		}
	}
	return [...rows.values()]
		.sort((a, b) => comparePeople(a.person, b.person))
		.map(({ person, entries }) => toRow(person, entries));
}
