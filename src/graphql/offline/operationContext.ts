import type { Owner } from "@/utils/storage";

/** How a write left for the service. */
export interface Sending {
	/** When it left last, by the service's clock. */
	at: string;
	/** What tells later whether the write has arrived: mostly what the service had before it left first. */
	before?: unknown;
}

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
	/** What the service has right before the write leaves; nothing where it wouldn't say. */
	before?: unknown;
	[member: string]: unknown;
}

/** Runs on when the person sets the phone's clock. */
export const elapsed = (): number => performance.now();
