import { type Person, type TodaysAppointmentItem, UNASSIGNED } from "./appointment";

/** A member's running timer, and the visit that it runs on. */
export interface TickingTimer {
	startAt: number;
	user: number;
	visit?: { id: number };
}

/** In the order in which a row shows them. */
export const appointmentGroups = ["complete", "active", "pending"] as const;
export type AppointmentGroup = (typeof appointmentGroups)[number];

const APPOINTMENT_STATUS_GROUP = {
	statusComplete: "complete",
	statusActive: "active",
	statusActiveLate: "active",
	statusPending: "pending",
	statusPendingLate: "pending",
} as const satisfies Record<string, AppointmentGroup>;
export type AppointmentStatus = keyof typeof APPOINTMENT_STATUS_GROUP;

export const isLate = (status: AppointmentStatus): boolean => status.endsWith("Late");

type EmptyMessage =
	"emptyComplete" | "emptyActive" | "emptyPending" | "dayNotStarted" | "dayIsCompleted";

interface AppointmentCardData {
	id: string;
	type: "appointment";
	group: AppointmentGroup;
	status: AppointmentStatus;
	appointment: TodaysAppointmentItem;
	/** The timer of the row's member. */
	timer?: TickingTimer;
}
/** Shown for an empty group. */
interface EmptyCardData {
	id: string;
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

/** Only visits have timers; an assessment may have the same id. */
const getTimers = ({ id, type }: TodaysAppointmentItem, timers: readonly TickingTimer[]) =>
	type === "visit" ? timers.filter(({ visit }) => visit?.id === id) : [];

/** Instants are in seconds. */
export function appointmentStatus(
	now: number,
	appointment: TodaysAppointmentItem,
	timers: readonly TickingTimer[],
): AppointmentStatus {
	const { completed, allDay, startAt, endAt } = appointment;
	if (completed) return "statusComplete";
	const hasEnded = endAt !== undefined && endAt <= now;
	if (getTimers(appointment, timers).some((timer) => timer.startAt <= now))
		return hasEnded ? "statusActiveLate" : "statusActive";
	if (hasEnded) return "statusPendingLate";
	const hasBegun = startAt !== undefined && endAt !== undefined && startAt <= now;
	return hasBegun && !allDay ? "statusActive" : "statusPending";
}

interface RowEntry extends Pick<AppointmentCardData, "appointment" | "status" | "timer"> {
	/** Whether any member's timer runs on it. */
	hasTeamTimer: boolean;
}

/** Late ones come first, then those with a running timer, then by time, and last those without a time. */
function compareEntries(a: RowEntry, b: RowEntry): number {
	const [appointment, other] = [a.appointment, b.appointment];
	const duration = ({ startAt = 0, endAt = 0 }: TodaysAppointmentItem) => endAt - startAt;
	const compareByOrder = () =>
		appointment.overrideOrder - other.overrideOrder ||
		appointment.routingOrder - other.routingOrder;
	const compareByTime = () =>
		(appointment.startAt ?? 0) - (other.startAt ?? 0) || duration(appointment) - duration(other);
	return (
		Number(isLate(b.status)) - Number(isLate(a.status)) ||
		Number(Boolean(b.timer)) - Number(Boolean(a.timer)) ||
		Number(b.hasTeamTimer) - Number(a.hasTeamTimer) ||
		Number(appointment.allDay) - Number(other.allDay) ||
		(appointment.allDay ? compareByOrder() : compareByTime()) ||
		appointment.id - other.id
	);
}

const emptyMessages = {
	complete: "emptyComplete",
	active: "emptyActive",
	pending: "emptyPending",
} as const satisfies Record<AppointmentGroup, EmptyMessage>;

const createEmptyCard = (message: EmptyMessage): EmptyCardData => ({
	id: message,
	type: "empty",
	message,
});

/** Two empty groups side by side share one card. */
function joinEmptyCards(cards: CarouselCard[]): CarouselCard[] {
	const areEmpty = (pair: CarouselCard[]) =>
		pair.length === 2 && pair.every(({ type }) => type === "empty");
	if (areEmpty(cards.slice(0, 2))) return [createEmptyCard("dayNotStarted"), ...cards.slice(2)];
	if (areEmpty(cards.slice(-2))) return [...cards.slice(0, -2), createEmptyCard("dayIsCompleted")];
	return cards;
}

const emptyMessagesOfGroup: Record<AppointmentGroup, EmptyMessage[]> = {
	complete: ["emptyComplete", "dayNotStarted"],
	active: ["emptyActive", "dayNotStarted", "dayIsCompleted"],
	pending: ["emptyPending", "dayIsCompleted"],
};

function toRow(person: Person, entries: RowEntry[]): GroupedCards {
	const cards = joinEmptyCards(
		appointmentGroups.flatMap((group): CarouselCard[] => {
			const groupEntries = entries.filter(
				({ status }) => APPOINTMENT_STATUS_GROUP[status] === group,
			);
			if (groupEntries.length === 0) return [createEmptyCard(emptyMessages[group])];
			return groupEntries.sort(compareEntries).map(({ appointment, status, timer }) => ({
				id: `${appointment.type} ${appointment.id}`,
				type: "appointment",
				...{ group, status, appointment, timer },
			}));
		}),
	);
	const findFirstIndex = (group: AppointmentGroup) =>
		cards.findIndex((card) =>
			card.type === "empty"
				? emptyMessagesOfGroup[group].includes(card.message)
				: card.group === group,
		);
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
		for (const person of assignedTo.length > 0 ? assignedTo : [{ id: UNASSIGNED, name: "" }]) {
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
