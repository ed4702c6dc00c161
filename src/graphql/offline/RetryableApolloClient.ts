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
import { createInMemoryCache, ownDayAnswered, withOwnLayers } from "../cache";
import { dayQuestions } from "../day";
import { createRetryableSteps } from "./createRetryableSteps";
import {
	TIMER_MUTATION_SERIALIZATION_KEY,
	VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY,
} from "./objectTypes";
import type { QueueLink } from "./QueueLink";
import { wakeStops } from "./restingStops";
import { runPersistedOperations } from "./runPersistedOperations";
import { storedWritesChanged, whenWritesSent } from "./storedWrites";

const BELOW_WHAT_WAITS = {
	copy: "below what waits, until the copy is in",
	answer: "below what waits, until the service has answered",
};

const A_MINUTE = 60_000;

/**
 * When an answer may be shown. A visit's timer that waits lays the visit over all answers as it was at that tap, so the
 * guess of a later completion stays on top until the timer is sent.
 */
function whenShowable(operation: ApolloLink.Operation): Observable<unknown> {
	const { serializationKey, tempObjectCreatedAt } = operation.getContext();
	if (serializationKey !== VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY) return of(true);
	const earlierClocks = whenWritesSent(TIMER_MUTATION_SERIALIZATION_KEY, tempObjectCreatedAt);
	return race(earlierClocks, timer(A_MINUTE));
}

/**
 * The client whose writes are never lost, doubled or out of order, whatever phone and network do: notes,
 * clocking in and out, visit timers, completed and reopened visits.
 *
 * An answer is a GraphQL result and nothing else. Until there is one a write is tried again, across
 * restarts and updates of the app.
 */
export class RetryableApolloClient extends ApolloClient {
	private owner = signedInOwner();
	private readonly ended: Subject<void>;
	private readonly stopped = new Subject<void>();

	constructor(queueLink: QueueLink) {
		const ended = new Subject<void>();
		const endsWithSignIn = new ApolloLink((operation, forward) => {
			// What another tab of the browser has stored meanwhile was tapped before this one.
			if (!operation.getContext().storedAs) runPersistedOperations(this);
			return forward(operation).pipe(
				delayWhen(() => whenShowable(operation)),
				takeUntil(ended),
				throwIfEmpty(() => new Error("Its owner signed out")),
			);
		});
		super({
			link: ApolloLink.from([endsWithSignIn, ...createRetryableSteps(queueLink)]),
			cache: withOwnLayers(createInMemoryCache(), "retryable "),
		});
		this.ended = ended;
		ownDayAnswered.pipe(takeUntil(this.stopped)).subscribe(() =>
			// The day isn't in the cache yet while it is being written.
			queueMicrotask(() => {
				this.cache.removeOptimistic(BELOW_WHAT_WAITS.answer);
				wakeStops(this);
			}),
		);
		this.beginBelow();
		// In the same tick, so before any tap.
		runPersistedOperations(this);
		// A clock's end that has rested wakes, or somebody wants what was refused all the same.
		storedWritesChanged
			.pipe(debounceTime(0), takeUntil(this.stopped))
			.subscribe(() => runPersistedOperations(this));
	}

	/**
	 * After a restart what waits is shown before the day to which it belongs has come, and would then stand
	 * in its place. So it lies on empty layers: when one goes, Apollo runs what lies above it again, upon the
	 * whole day. That happens when the phone's own copy is in, and once more when the service has answered.
	 */
	private beginBelow(): void {
		for (const layer of Object.values(BELOW_WHAT_WAITS)) {
			this.cache.removeOptimistic(layer);
			this.cache.recordOptimisticTransaction(() => undefined, layer);
		}
	}

	/** The cache holds the phone's copy of the day now. */
	copyIsIn(): void {
		this.cache.removeOptimistic(BELOW_WHAT_WAITS.copy);
	}

	/**
	 * Ends everything that the person before has under way, and takes up what the one who is signed in now
	 * left waiting. What ends here stays on the phone for its owner.
	 */
	followSignIn(): void {
		const owner = signedInOwner();
		if (!isSameOwner(owner, this.owner)) {
			this.ended.next();
			this.beginBelow();
		}
		this.owner = owner;
		runPersistedOperations(this);
	}

	/** A logout begins with it: what is under way must not be answered into the next person's screens. */
	override clearStore(): ReturnType<ApolloClient["clearStore"]> {
		dayQuestions.clear();
		this.ended.next();
		return super.clearStore();
	}

	override stop(): void {
		this.ended.next();
		this.stopped.next();
		super.stop();
	}
}
