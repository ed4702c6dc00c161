import { type Person, type TodaysAppointmentItem, UNASSIGNED } from "./appointment";

/** Somebody's clock that runs, and the visit that it runs on. */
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
	/** That of the row's person. */
	timer?: TickingTimer;
}
/** Stands where a group has nothing. */
interface EmptyCardData {
	id: string;
	type: "empty";
	message: EmptyMessage;
}
export type CarouselCard = AppointmentCardData | EmptyCardData;

/** One person's day. */
export interface GroupedCards {
	person: Person;
	cards: CarouselCard[];
	/** Where each group begins. */
	first: Record<AppointmentGroup, number>;
}

/** A clock runs on visits only; an assessment may have the same number. */
const timersOf = ({ id, type }: TodaysAppointmentItem, timers: readonly TickingTimer[]) =>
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
	if (timersOf(appointment, timers).some((timer) => timer.startAt <= now))
		return hasEnded ? "statusActiveLate" : "statusActive";
	if (hasEnded) return "statusPendingLate";
	const isDue = startAt !== undefined && endAt !== undefined && startAt <= now;
	return isDue && !allDay ? "statusActive" : "statusPending";
}

interface Entry extends Pick<AppointmentCardData, "appointment" | "status" | "timer"> {
	/** Anybody's clock runs on it. */
	hasTeamTimer: boolean;
}

/** Who is late comes first, then whose clock runs, then by time, and last what may be done at any time. */
function compareEntries(a: Entry, b: Entry): number {
	const [one, other] = [a.appointment, b.appointment];
	const duration = ({ startAt = 0, endAt = 0 }: TodaysAppointmentItem) => endAt - startAt;
	const byPlace = () =>
		one.overrideOrder - other.overrideOrder || one.routingOrder - other.routingOrder;
	const byTime = () => (one.startAt ?? 0) - (other.startAt ?? 0) || duration(one) - duration(other);
	return (
		Number(isLate(b.status)) - Number(isLate(a.status)) ||
		Number(Boolean(b.timer)) - Number(Boolean(a.timer)) ||
		Number(b.hasTeamTimer) - Number(a.hasTeamTimer) ||
		Number(one.allDay) - Number(other.allDay) ||
		(one.allDay ? byPlace() : byTime()) ||
		one.id - other.id
	);
}

const emptyMessages = {
	complete: "emptyComplete",
	active: "emptyActive",
	pending: "emptyPending",
} as const satisfies Record<AppointmentGroup, EmptyMessage>;

const empty = (message: EmptyMessage): EmptyCardData => ({ id: message, type: "empty", message });

/** Two groups that lie side by side and have nothing share one card. */
function joinEmptyCards(cards: CarouselCard[]): CarouselCard[] {
	const areEmpty = (pair: CarouselCard[]) =>
		pair.length === 2 && pair.every(({ type }) => type === "empty");
	if (areEmpty(cards.slice(0, 2))) return [empty("dayNotStarted"), ...cards.slice(2)];
	if (areEmpty(cards.slice(-2))) return [...cards.slice(0, -2), empty("dayIsCompleted")];
	return cards;
}

const standsFor: Record<AppointmentGroup, EmptyMessage[]> = {
	complete: ["emptyComplete", "dayNotStarted"],
	active: ["emptyActive", "dayNotStarted", "dayIsCompleted"],
	pending: ["emptyPending", "dayIsCompleted"],
};

function toRow(person: Person, entries: Entry[]): GroupedCards {
	const cards = joinEmptyCards(
		appointmentGroups.flatMap((group): CarouselCard[] => {
			const own = entries.filter(({ status }) => APPOINTMENT_STATUS_GROUP[status] === group);
			if (own.length === 0) return [empty(emptyMessages[group])];
			return own.sort(compareEntries).map(({ appointment, status, timer }) => ({
				id: `${appointment.type} ${appointment.id}`,
				type: "appointment",
				...{ group, status, appointment, timer },
			}));
		}),
	);
	const first = (group: AppointmentGroup) =>
		cards.findIndex((card) =>
			card.type === "empty" ? standsFor[group].includes(card.message) : card.group === group,
		);
	return {
		person,
		cards,
		first: { complete: first("complete"), active: first("active"), pending: first("pending") },
	};
}

const collator = new Intl.Collator();

/** Rows by name, and what nobody has been given as the last one. */
const comparePeople = (a: Person, b: Person) =>
	Number(a.id === UNASSIGNED) - Number(b.id === UNASSIGNED) ||
	collator.compare(a.name, b.name) ||
	a.id - b.id;

/** A row for each person with work today; work that several share stands in each one's row. */
export function calculateGroupedCards(
	now: number,
	appointments: readonly TodaysAppointmentItem[],
	timers: readonly TickingTimer[],
): GroupedCards[] {
	const rows = new Map<number, { person: Person; entries: Entry[] }>();
	for (const appointment of appointments) {
		const status = appointmentStatus(now, appointment, timers);
		const running = timersOf(appointment, timers);
		const { assignedTo } = appointment;
		for (const person of assignedTo.length > 0 ? assignedTo : [{ id: UNASSIGNED, name: "" }]) {
			const row = rows.get(person.id) ?? { person, entries: [] };
			rows.set(person.id, row);
			row.entries.push({
				appointment,
				status,
				timer: running.find(({ user }) => user === person.id),
				hasTeamTimer: running.length > 0,
			});
		}
	}
	return [...rows.values()]
		.sort((a, b) => comparePeople(a.person, b.person))
		.map(({ person, entries }) => toRow(person, entries));
}
