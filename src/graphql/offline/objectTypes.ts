import type { KnownVisit } from "../cache";

/** The types of writes that are stored on the phone until the service has answered. */
export const NOTE_OBJECT_TYPE = "Note";
export const CLOCK_IN_OBJECT_TYPE = "ClockIn";
export const CLOCK_OUT_OBJECT_TYPE = "ClockOut";
export const START_VISIT_OBJECT_TYPE = "StartVisit";
export const STOP_VISIT_OBJECT_TYPE = "StopVisit";
export const VISIT_COMPLETE_OBJECT_TYPE = "VisitComplete";
export const VISIT_UNCOMPLETE_OBJECT_TYPE = "VisitUncomplete";

/** Writes with the same key are sent one at a time, in the order in which they were made. */
export const TIMER_MUTATION_SERIALIZATION_KEY = "timerMutation";
export const VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY = "visitCompletionMutation";
export const NOTE_MUTATION_SERIALIZATION_KEY = "noteMutation";
export const JOB_FORM_SERIALIZATION_KEY = "JOB_FORM_SERIALIZATION_KEY";

interface WriteBase {
	/** When the user made the write on the phone. */
	tempObjectCreatedAt: string;
	/** The user has confirmed the write, so it is sent without further questions. */
	isWanted?: boolean;
}

interface TimeTracking extends WriteBase {
	/** The account's time zone. */
	timezone: string;
	canManageTimers: boolean;
	canViewJobs: boolean;
	/** The end of the missing hours that the user is asked about. */
	until?: string;
	/** What was tracked in the missing hours: a visit's id, or `OUTSIDE_VISITS`. */
	tracked?: string;
}

export interface ShownTimer {
	startAt: string;
	visit: { id: string } | null;
}

type NoteCreation = {
	objectType: typeof NOTE_OBJECT_TYPE;
	tempObjectId: string;
	parentObjectId: string;
} & WriteBase;

export type Clock = {
	objectType: typeof CLOCK_IN_OBJECT_TYPE | typeof CLOCK_OUT_OBJECT_TYPE;
} & TimeTracking;

export type VisitTimer = {
	objectType: typeof START_VISIT_OBJECT_TYPE | typeof STOP_VISIT_OBJECT_TYPE;
	visitId: string;
	/** What the phone knew about the visit, to show its name after a restart. */
	visit?: KnownVisit;
	/** For a start: the timer that the phone showed as running until then. */
	shown?: ShownTimer;
	/** For a start by a location timer or its reminder: the user may have started this timer already. */
	isAutomatic?: boolean;
	/** For a stop: when the user last clocked out on this phone, in milliseconds. */
	clockedOutAt?: number;
} & TimeTracking;

export type VisitCompletion = {
	objectType: typeof VISIT_COMPLETE_OBJECT_TYPE | typeof VISIT_UNCOMPLETE_OBJECT_TYPE;
	/** The visit's name, for the message if the service refuses the write. */
	visit?: KnownVisit;
	/** What the user saw when completing or reopening the visit. Empty if the user may not see it. */
	shown?: { isBilled?: boolean };
} & WriteBase;

/** The part of an operation's context that describes the write. It is stored with it. */
export type OfflineContext = NoteCreation | Clock | VisitTimer | VisitCompletion;
export type OfflineObjectType = OfflineContext["objectType"];

/** All types, and whether they track time. */
const IS_TIMER_TYPE: Record<OfflineObjectType, boolean> = {
	ClockIn: true,
	ClockOut: true,
	StartVisit: true,
	StopVisit: true,
	Note: false,
	VisitComplete: false,
	VisitUncomplete: false,
};

/** The types of all writes that may wait. */
export const OFFLINE_OBJECT_TYPES = Object.keys(IS_TIMER_TYPE) as OfflineObjectType[];

export const isTimer = (context: OfflineContext): context is Clock | VisitTimer =>
	IS_TIMER_TYPE[context.objectType];
