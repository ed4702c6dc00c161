import {
	CLOCK_IN_OBJECT_TYPE,
	CLOCK_OUT_OBJECT_TYPE,
	NOTE_OBJECT_TYPE,
	OFFLINE_OBJECT_TYPES,
	type OfflineContext,
	type OfflineObjectType,
	START_VISIT_OBJECT_TYPE,
	STOP_VISIT_OBJECT_TYPE,
	VISIT_COMPLETE_OBJECT_TYPE,
	VISIT_UNCOMPLETE_OBJECT_TYPE,
} from "./objectTypes";

type OperationContext = Record<string, unknown>;

type MemberOf<Context> = Context extends unknown ? keyof Context : never;

/** The members of all types' contexts. The type checker finds a missing one. */
const STORED_MEMBERS: Record<MemberOf<OfflineContext>, true> = {
	objectType: true,
	tempObjectCreatedAt: true,
	isWanted: true,
	tempObjectId: true,
	parentObjectId: true,
	timezone: true,
	canManageTimers: true,
	canViewJobs: true,
	until: true,
	tracked: true,
	visitId: true,
	visit: true,
	shown: true,
	clockedOutAt: true,
	isAutomatic: true,
};

/** Picks what is stored of an operation's context. Returns undefined if that describes a write of another type. */
function pickStoredMembers(
	context: OperationContext,
	objectTypes: readonly OfflineObjectType[],
): OfflineContext | undefined {
	const isOfTheseTypes = objectTypes.some((objectType) => objectType === context.objectType);
	if (!isOfTheseTypes) return undefined;
	const members = Object.keys(STORED_MEMBERS).map((name) => [name, context[name]]);
	return Object.fromEntries(members) as OfflineContext;
}

const CLOCK_TYPES = [CLOCK_IN_OBJECT_TYPE, CLOCK_OUT_OBJECT_TYPE] as const;
const VISIT_TIMER_TYPES = [START_VISIT_OBJECT_TYPE, STOP_VISIT_OBJECT_TYPE] as const;
const VISIT_COMPLETION_TYPES = [VISIT_COMPLETE_OBJECT_TYPE, VISIT_UNCOMPLETE_OBJECT_TYPE] as const;

export const createNoteContext = (context: OperationContext) =>
	pickStoredMembers(context, [NOTE_OBJECT_TYPE]);

export const createClockContext = (context: OperationContext) =>
	pickStoredMembers(context, CLOCK_TYPES);

export const createVisitContext = (context: OperationContext) =>
	pickStoredMembers(context, VISIT_TIMER_TYPES);

export const createVisitCompletionContext = (context: OperationContext) =>
	pickStoredMembers(context, VISIT_COMPLETION_TYPES);

/** The context of any write that may wait; undefined for other operations. */
export const readOfflineContext = (context: OperationContext) =>
	pickStoredMembers(context, OFFLINE_OBJECT_TYPES);
