import { ApolloClient, ApolloLink } from "@apollo/client";
import {
	debounceTime,
	delayWhen,
	type Observable,
	of,
	race,
	Subject,
	takeUntil,
	throwIfEmpty,
	timer,
} from "rxjs";
import { isSameOwner, signedInOwner } from "@/utils/storage";
import { createInMemoryCache, ownDayFetched, withLayerPrefix } from "../cache";
import { dayQueries } from "../day";
import { createRetryableSteps } from "./createRetryableSteps";
import { resendKeptStops } from "./keptStops";
import {
	TIMER_MUTATION_SERIALIZATION_KEY,
	VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY,
} from "./objectTypes";
import type { QueueLink } from "./QueueLink";
import { runPersistedOperations } from "./runPersistedOperations";
import { storedWritesChanged } from "./storedWrites";
import { whenWritesSent } from "./waitingWrites";

/** The names of optimistic layers. `addEmptyLayers` explains them. */
const EMPTY_LAYERS = {
	untilDayRestored: "below the waiting writes, until the day is restored",
	untilDayFetched: "below the waiting writes, until the day is fetched",
};

const LONGEST_TIMER_WAIT_MS = 60_000;

/**
 * Emits when a result may be shown. The optimistic response of a waiting visit timer contains the visit as it was
 * when the timer was tapped, and covers later results. So the optimistic response of a later completion is kept until
 * the timer is sent. Otherwise the visit would look incomplete again.
 */
function whenResultMayShow(operation: ApolloLink.Operation): Observable<unknown> {
	const { serializationKey, tempObjectCreatedAt } = operation.getContext();
	if (serializationKey !== VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY) return of(true);
	const earlierTimersSent = whenWritesSent(TIMER_MUTATION_SERIALIZATION_KEY, tempObjectCreatedAt);
	return race(earlierTimersSent, timer(LONGEST_TIMER_WAIT_MS));
}

/**
 * The client for notes, clocking in and out, visit timers, and completed and reopened visits. It stores these writes
 * on the phone, sends each once and in order, and retries them until there is a GraphQL response, even after a
 * restart or an update of the app.
 */
export class RetryableApolloClient extends ApolloClient {
	private owner = signedInOwner();
	private readonly signInEnded = new Subject<void>();
	private readonly clientStopped = new Subject<void>();

	constructor(queueLink: QueueLink) {
		const signInLink = new ApolloLink((operation, forward) => {
			// Another browser tab may have stored writes meanwhile. They were made earlier, so they are sent first.
			if (!operation.getContext().storedAs) runPersistedOperations(this);
			return forward(operation).pipe(
				delayWhen(() => whenResultMayShow(operation)),
				takeUntil(this.signInEnded),
				throwIfEmpty(() => new Error("Its owner signed out")),
			);
		});
		super({
			link: ApolloLink.from([signInLink, ...createRetryableSteps(queueLink)]),
			cache: withLayerPrefix(createInMemoryCache(), "retryable "),
			queryDeduplication: false,
		});
		ownDayFetched.pipe(takeUntil(this.clientStopped)).subscribe(() =>
			// This event comes while the day is being written to the cache, so this waits until it is done.
			queueMicrotask(() => {
				this.cache.removeOptimistic(EMPTY_LAYERS.untilDayFetched);
				resendKeptStops(this);
			}),
		);
		this.addEmptyLayers();
		// Runs synchronously, so that stored writes come before any new one.
		runPersistedOperations(this);
		// Sends writes released by `resendWrite`: refused ones that the user still wants, and stops that can now be done.
		storedWritesChanged
			.pipe(debounceTime(0), takeUntil(this.clientStopped))
			.subscribe(() => runPersistedOperations(this));
	}

	/**
	 * After a restart, optimistic responses of stored writes are applied before the day's time entries are in the
	 * cache, and would replace them. So two empty optimistic layers are put below them. When such a layer is removed,
	 * Apollo applies the layers above it again, now with the day's data. The first is removed once the phone's copy of
	 * the day is in the cache, the second once the service has answered.
	 */
	private addEmptyLayers(): void {
		for (const layer of Object.values(EMPTY_LAYERS)) {
			this.cache.removeOptimistic(layer);
			this.cache.recordOptimisticTransaction(() => undefined, layer);
		}
	}

	/** Call this when the stored copy of the day has been written to the cache. */
	handleDayRestored(): void {
		this.cache.removeOptimistic(EMPTY_LAYERS.untilDayRestored);
	}

	/**
	 * Cancels the previous user's operations, and sends the stored writes of the new user. Cancelled writes stay on the
	 * phone for their owner.
	 */
	handleSignInChange(): void {
		const owner = signedInOwner();
		if (!isSameOwner(owner, this.owner)) {
			this.signInEnded.next();
			this.addEmptyLayers();
		}
		this.owner = owner;
		runPersistedOperations(this);
	}

	/** Called first at a logout. Cancels all operations, so that their results don't reach the next user's screens. */
	override clearStore(): ReturnType<ApolloClient["clearStore"]> {
		dayQueries.clear();
		this.signInEnded.next();
		return super.clearStore();
	}

	override stop(): void {
		this.signInEnded.next();
		this.clientStopped.next();
		super.stop();
	}
}
