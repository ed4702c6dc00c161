import { CHANGE_UNCONFIRMED, PHONE_FULL, RECORD_DELETED, UNCONFIRMED } from "@/tessaline";
import { type Outcome, outcomeOf } from "@/utils/network";
import { MessageUnconfirmedError } from "./submitMessage";

/**
 * How a failed save ended. Either like its request, with an `Outcome`, or in a way that only the app can tell:
 *
 * |                      | how it failed                                       | was it done? | what follows                              |
 * | -------------------- | --------------------------------------------------- | ------------ | ----------------------------------------- |
 * | `unconfirmed`        | no answer, and the search for the result had none   | perhaps      | the next save searches first              |
 * | `changeUnconfirmed`  | no answer to the change of a record                 | perhaps      | it can simply be saved again              |
 * | `messageUnconfirmed` | no answer to a message, or the service failed at it | perhaps      | the user decides whether to send it again |
 * | `deleted`            | the record no longer exists                         | no           | no retry helps                            |
 * | `phoneFull`          | the phone has no room to store the attempt          | no           | the user makes room, and saves again      |
 */
type SaveOutcome =
	Outcome | "unconfirmed" | "changeUnconfirmed" | "messageUnconfirmed" | "deleted" | "phoneFull";

export function saveOutcomeOf(error: unknown): SaveOutcome {
	if (error instanceof MessageUnconfirmedError) return "messageUnconfirmed";
	switch ((error as { networkErrors?: string } | null | undefined)?.networkErrors) {
		case UNCONFIRMED:
			return "unconfirmed";
		case CHANGE_UNCONFIRMED:
			return "changeUnconfirmed";
		case RECORD_DELETED:
			return "deleted";
		case PHONE_FULL:
			return "phoneFull";
		default:
			return outcomeOf(error);
	}
}
