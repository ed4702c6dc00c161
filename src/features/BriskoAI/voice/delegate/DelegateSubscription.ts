import type { ApolloClient } from "@apollo/client";
import { withTimeout } from "@/utils/withTimeout";
import { type DelegateListener, subscribeToDelegate } from "./subscribeToDelegate";

/** The time limit for the subscription to start. */
const SUBSCRIPTION_TIMEOUT_MS = 10_000;

/** The one subscription that all tasks of a conversation share: a second one would open each record twice. */
export class DelegateSubscription {
	private startPromise?: Promise<void>;
	private unsubscribe?: () => void;

	constructor(
		private readonly apiClient: ApolloClient,
		private readonly listener: Pick<DelegateListener, "onUpdate" | "onEnd">,
	) {}

	/** Called for each task. Resolves when the service listens, and rejects if it doesn't. */
	start(sessionId: string): Promise<void> {
		this.startPromise ??= withTimeout(
			new Promise<void>((resolve, reject) => {
				this.unsubscribe = subscribeToDelegate(this.apiClient, sessionId, {
					onListening: resolve,
					onUpdate: this.listener.onUpdate,
					onEnd: (error) => {
						reject(error);
						this.stop();
						this.listener.onEnd(error);
					},
				});
			}),
			SUBSCRIPTION_TIMEOUT_MS,
		).catch((error) => {
			this.stop();
			throw error;
		});
		return this.startPromise;
	}

	/** The next task starts it again. */
	stop(): void {
		this.unsubscribe?.();
		this.unsubscribe = undefined;
		this.startPromise = undefined;
	}
}
