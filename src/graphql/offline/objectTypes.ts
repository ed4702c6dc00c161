import type { KnownVisit } from "../cache";

/** The kinds of writes that are kept on the phone until the service has answered them. */
export const NOTE_OBJECT_TYPE = "Note";
export const CLOCK_IN_OBJECT_TYPE = "ClockIn";
export const CLOCK_OUT_OBJECT_TYPE = "ClockOut";
export const START_VISIT_OBJECT_TYPE = "StartVisit";
export const STOP_VISIT_OBJECT_TYPE = "StopVisit";
export const VISIT_COMPLETE_OBJECT_TYPE = "VisitComplete";
export const VISIT_UNCOMPLETE_OBJECT_TYPE = "VisitUncomplete";

/** Writes with the same key reach the service one after another, in the order of the taps. */
export const TIMER_MUTATION_SERIALIZATION_KEY = "timerMutation";
export const VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY = "visitCompletionMutation";
export const NOTE_MUTATION_SERIALIZATION_KEY = "noteMutation";
export const JOB_FORM_SERIALIZATION_KEY = "JOB_FORM_SERIALIZATION_KEY";

interface Made {
	/** When the person did it on the phone. */
	tempObjectCreatedAt: string;
	/** He has been asked whether it is to go out. */
	isWanted?: boolean;
}

interface TimeTracking extends Made {
	/** The account's. */
	timezone: string;
	canManageTimers: boolean;
	canViewJobs: boolean;
	/** Of hours that aren't on the timesheet, and that he is asked about. */
	until?: string;
}

type NoteCreation = {
	objectType: typeof NOTE_OBJECT_TYPE;
	tempObjectId: string;
	parentObjectId: string;
} & Made;

export type Clock = {
	objectType: typeof CLOCK_IN_OBJECT_TYPE | typeof CLOCK_OUT_OBJECT_TYPE;
} & TimeTracking;

export type VisitTimer = {
	objectType: typeof START_VISIT_OBJECT_TYPE | typeof STOP_VISIT_OBJECT_TYPE;
	visitId: string;
	/** What the phone knew of it, to name it again after a restart. */
	visit?: KnownVisit;
} & TimeTracking;

export type VisitCompletion = {
	objectType: typeof VISIT_COMPLETE_OBJECT_TYPE | typeof VISIT_UNCOMPLETE_OBJECT_TYPE;
	/** To name it should the service refuse. */
	visit?: KnownVisit;
	/** What the person saw as he did it; nothing where he may not see it. */
	shown?: { isBilled?: boolean };
} & Made;

/** What a screen says of its write, in the operation's context, and what is kept with it. */
export type OfflineContext = NoteCreation | Clock | VisitTimer | VisitCompletion;
export type OfflineObjectType = OfflineContext["objectType"];

type MembersOf<Context> = Context extends unknown ? keyof Context : never;
const KEPT = Object.keys({
	...{ objectType: 1, tempObjectCreatedAt: 1, isWanted: 1, tempObjectId: 1, parentObjectId: 1 },
	...{ timezone: 1, canManageTimers: 1, canViewJobs: 1, until: 1, visitId: 1, visit: 1, shown: 1 },
} satisfies Record<MembersOf<OfflineContext>, 1>);
const contextOf =
	(...types: OfflineObjectType[]) =>
	(context: Record<string, unknown>): OfflineContext | undefined =>
		types.includes(context.objectType as OfflineObjectType)
			? (Object.fromEntries(KEPT.map((name) => [name, context[name]])) as unknown as OfflineContext)
			: undefined;

export const createNoteContext = contextOf(NOTE_OBJECT_TYPE);
export const createClockContext = contextOf(CLOCK_IN_OBJECT_TYPE, CLOCK_OUT_OBJECT_TYPE);
export const createVisitContext = contextOf(START_VISIT_OBJECT_TYPE, STOP_VISIT_OBJECT_TYPE);
export const createVisitCompletionContext = contextOf(
	VISIT_COMPLETE_OBJECT_TYPE,
	VISIT_UNCOMPLETE_OBJECT_TYPE,
);

/** All kinds, and whether they are about hours. */
const IS_TIMER: Record<OfflineObjectType, boolean> = {
	...{ ClockIn: true, ClockOut: true, StartVisit: true, StopVisit: true },
	...{ Note: false, VisitComplete: false, VisitUncomplete: false },
};
export const isTimer = (context: OfflineContext): context is Clock | VisitTimer =>
	IS_TIMER[context.objectType];
/** What is kept of an operation's context; nothing when the operation isn't one of these writes. */
export const offlineContextOf = contextOf(...(Object.keys(IS_TIMER) as OfflineObjectType[]));
