import { Subject } from "rxjs";
import { createListeners } from "@/utils/listeners";
import type { QueuedSubmission } from "./types";

interface Arrival {
	visitId: string;
	/** Nothing else waits any more. */
	isLast: boolean;
}

/** The forms of the signed-in person that the service doesn't have yet, oldest first, for screens to follow. */
export function createSubmissionList() {
	let all: readonly QueuedSubmission[] = [];
	const { listen, tell } = createListeners();
	return {
		/** Forms that have reached the service after their screens had gone on. */
		arrivals: new Subject<Arrival>(),
		get: () => all,
		set(next: readonly QueuedSubmission[]): void {
			all = next;
			tell();
		},
		subscribe: listen,
	};
}
export type SubmissionList = ReturnType<typeof createSubmissionList>;
