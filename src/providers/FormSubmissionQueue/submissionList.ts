import { Subject } from "rxjs";
import { createListeners } from "@/utils/listeners";
import type { QueuedSubmission } from "./types";

interface Arrival {
	visitId: string;
	/** Whether no other form is waiting. */
	isLast: boolean;
}

/** The signed-in user's forms that the service doesn't have yet, oldest first. Screens can subscribe to it. */
export function createSubmissionList() {
	let all: readonly QueuedSubmission[] = [];
	const { listen, tell } = createListeners();
	return {
		/** Emits when the service has saved a form whose screen didn't wait for that. */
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
