import { setTimeout as wait } from "node:timers/promises";
import type { Business } from "./business";
import { HttpError } from "./errors";

/** A fault that a test has requested for the operations of that name. */
export interface Fault {
	operation: string;
	kind:
		| "status"
		| "errors"
		| "userErrors"
		| "answer"
		| "delay"
		| "dropBefore"
		| "dropDuring"
		| "dropAfter"
		| "errorAfter"
		| "end"
		| "cutOff";
	status?: number;
	body?: unknown;
	userErrors?: { path: string[]; message: string }[];
	ms?: number;
	/** How long the service goes on working after the connection has broken, in milliseconds. */
	takes?: number;
	/** How often the fault occurs; without it, until `heal`. */
	times?: number;
}

/** Throw this to break the connection without a response. */
export class BrokenConnection extends Error {}

/**
 * Carries out an operation with the fault that a test has requested: refuses it, delays it, or breaks the connection
 * before, during or after it.
 */
export async function runWithFault(
	fault: Fault | undefined,
	business: Business | undefined,
	runOperation: () => unknown,
): Promise<unknown> {
	switch (fault?.kind) {
		case undefined:
			return runOperation();
		case "delay":
			await wait(fault.ms ?? 1000);
			return runOperation();
		case "status":
			throw new HttpError(fault.status ?? 500, fault.body ?? { errors: {} });
		case "answer":
			return fault.body;
		case "errors":
			return { errors: fault.body ?? [{ message: "Something broke on purpose" }] };
		case "dropBefore":
			throw new BrokenConnection();
		case "dropAfter":
			await runOperation();
			throw new BrokenConnection();
		case "cutOff":
			await runOperation();
			business?.faults.unshift({ operation: "*", kind: "dropBefore" });
			throw new BrokenConnection();
		case "dropDuring":
			// Nobody hears any more whether the operation succeeds.
			wait(fault.takes ?? 8000, undefined, { ref: false })
				.then(runOperation)
				.catch(() => undefined);
			await wait(fault.ms ?? 1000);
			throw new BrokenConnection();
		case "errorAfter":
			await runOperation();
			throw new HttpError(500, { errors: {} });
		case "userErrors":
			throw new HttpError(422, { errors: fault.userErrors });
	}
}
