import type { Owner } from "@/utils/storage";
import type { runSubmissions } from "./runSubmissions";

type LoadedQueue = ReturnType<typeof runSubmissions>;

/** What screens may do with the queue. */
export type QueueActions = Pick<
	LoadedQueue,
	| "submitWithQueue"
	| "keepDisplacedAnswers"
	| "cancelSubmission"
	| "chooseAnswer"
	| "retryFailedSubmissions"
>;

interface LazyQueue extends QueueActions {
	/** Returns a function that stops the queue. */
	start(options: Parameters<typeof runSubmissions>[0]): () => void;
	/** Does nothing before the start, since nobody has signed in yet. */
	followSignIn(owner: Owner | undefined): void;
}

/** The queue of forms. Its code is loaded after the first frame, which doesn't need it. */
export function createLazyQueue(): LazyQueue {
	let loadingQueue: Promise<LoadedQueue> | undefined;
	/** Undefined while the code is loading. There is nothing to cancel, to choose from or to retry then. */
	let loadedQueue: LoadedQueue | undefined;

	async function waitForQueue(): Promise<LoadedQueue> {
		if (!loadingQueue) throw new Error("The queue of forms only starts with a sign-in");
		return loadingQueue;
	}

	return {
		start(options) {
			const newQueue = import("./runSubmissions").then(({ runSubmissions }) => {
				loadedQueue = runSubmissions(options);
				return loadedQueue;
			});
			loadingQueue = newQueue;
			return () => void newQueue.then(({ stop }) => stop());
		},
		followSignIn(owner) {
			void loadingQueue?.then((queue) => queue.followSignIn(owner));
		},
		async submitWithQueue(request, timeoutMs) {
			const queue = await waitForQueue();
			return queue.submitWithQueue(request, timeoutMs);
		},
		async keepDisplacedAnswers(request) {
			const queue = await waitForQueue();
			return queue.keepDisplacedAnswers(request);
		},
		cancelSubmission: (id) => loadedQueue?.cancelSubmission(id),
		chooseAnswer: (id, changedAnswer, answer) =>
			loadedQueue?.chooseAnswer(id, changedAnswer, answer),
		retryFailedSubmissions: () => loadedQueue?.retryFailedSubmissions(),
	};
}
