import type { Owner } from "@/utils/storage";

/** What the steps of the offline clients tell each other in an operation's context. */
export interface WriteContext {
	/** Whose write it is: it leaves with his token only. */
	owner?: Owner;
	/** Its key in the phone's store. Only writes that are kept have one, and they never give up. */
	storedAs?: string;
	serializationKey?: string;
	/** Its sender looks anew before each attempt: no step repeats it. */
	repeatsItself?: boolean;
	headers?: Record<string, string>;
	/** What the phone shows for it until the service answers; Apollo puts it here. */
	optimisticResponse?: Record<string, unknown>;
	/** When it last left. From then on the service may have it. */
	sentAt?: number;
	/** Since when the service answers others, but fails at this one. */
	refusedSince?: number;
	[member: string]: unknown;
}

/** Runs on when the person sets the phone's clock. */
export const elapsed = (): number => performance.now();
