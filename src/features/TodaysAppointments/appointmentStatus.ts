import type { TodaysAppointmentItem } from "./appointment";

/** A member's running timer, and the visit that it runs on. */
export interface TickingTimer {
	startAt: number;
	user: number;
	visit?: { id: number };
}

/** In the order in which a row shows them. */
export const appointmentGroups = ["complete", "active", "pending"] as const;
export type AppointmentGroup = (typeof appointmentGroups)[number];

export const APPOINTMENT_STATUS_GROUP = {
	statusComplete: "complete",
	statusActive: "active",
	statusActiveLate: "active",
	statusPending: "pending",
	statusPendingLate: "pending",
} as const satisfies Record<string, AppointmentGroup>;
export type AppointmentStatus = keyof typeof APPOINTMENT_STATUS_GROUP;

export const isLate = (status: AppointmentStatus): boolean => status.endsWith("Late");

/** Only visits have timers; an assessment may have the same id. */
export const getTimers = ({ id, type }: TodaysAppointmentItem, timers: readonly TickingTimer[]) =>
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
	const isTimerRunning = getTimers(appointment, timers).some((timer) => timer.startAt <= now);
	if (isTimerRunning) return hasEnded ? "statusActiveLate" : "statusActive";
	if (hasEnded) return "statusPendingLate";
	const hasBegun = startAt !== undefined && endAt !== undefined && startAt <= now;
	return hasBegun && !allDay ? "statusActive" : "statusPending";
}
