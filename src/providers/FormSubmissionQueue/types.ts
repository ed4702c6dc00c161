import type { SubmissionDetailsFragment } from "@/graphql/documents/forms.generated";
import type { Attributes } from "@/utils/analytics";
import type { Owner } from "@/utils/storage";
import type { FormValues } from "./answers";

export type SavedSubmission = SubmissionDetailsFragment;

/** The fields of a visit that a form's screen needs if it is opened without the visit. */
export interface VisitOfForm {
	id: string;
	job?: { id: string; title?: string | null; jobNumber?: number } | null;
	startAt?: string | null;
	visitClient?: { id: string; name?: string | null } | null;
	visitProperty?: { id: string } | null;
}

/** Shown until the service has responded. */
type ExpectedSubmission = Pick<
	SavedSubmission,
	"id" | "formId" | "unansweredRequiredFieldsCount" | "updatedAt" | "lastUpdatedBy"
> & { form: Pick<SavedSubmission["form"], "id" | "name"> };

export interface SubmissionRequest {
	submissionId: string;
	formId: string;
	/** `values` only contains the answers that were changed on this phone. */
	variables: {
		visitId: string;
		formId: string;
		values: FormValues;
		/** The answers that the form showed before these were typed. */
		shown?: FormValues;
		/** The questions' labels, in case they are removed from the form. */
		labels?: Record<string, string>;
	};
	optimisticResponse: { data: { submission: ExpectedSubmission } };
	metadata: { visit: VisitOfForm };
	/** Data about the answers, for analytics. */
	report?: Attributes;
}

/** An answer that somebody else has changed since this phone showed it. */
export interface ChangedAnswer {
	name: string;
	question: string;
	theirs: unknown;
	/** The name of the user who changed the form last. */
	by?: string;
}

/** An attempt to save that was sent and got no response. */
export interface FormAttempt {
	/** When the attempt was sent, by the phone's clock in milliseconds. */
	at: number;
	/** The service has responded, and isn't processing the attempt any more. */
	isAnswered?: boolean;
	values: FormValues;
	/** The service's answers to these questions before this attempt, all known to the author. */
	before?: FormValues;
	/** When the form had last been changed before this attempt. */
	updatedAt?: string;
}

/** A save of a form. It is stored on the phone, also by older versions of the app, so its fields keep their names. */
export interface QueuedSubmission {
	id: string;
	request: SubmissionRequest;
	/** A completed save is only left in storage, until its photos are removed. */
	status:
		| "pending_uploads"
		| "ready_for_submission"
		| "submitting"
		/** The author has to choose between two answers. */
		| "asking"
		/** These answers' questions were removed from the form. The service has saved the others. */
		| "displaced"
		| "completed"
		| "failed";
	/** Times by the phone's clock, in ISO format. */
	createdAt: string;
	updatedAt: string;
	retryCount?: number;
	/** The author. The form is only sent with the author's token. */
	owner: Owner;
	/** The last attempt without a response. */
	attempt?: FormAttempt;
	/** The answers that the author has to decide about. */
	changed?: readonly ChangedAnswer[];
	/** The phone was full, so the save is lost when the app ends. */
	isOnlyInMemory?: boolean;
	/** The service's reasons for refusing the form. Empty if it gave none. */
	error?: readonly string[];
}

/** The state of a save when its screen may continue. */
export type SubmissionOutcome =
	| { submission: SavedSubmission }
	/** The save waits on the phone to be sent. With `isOnlyInMemory` it is lost if the app ends before. */
	| { waitsFor: "network" | "uploads" | "answer"; isOnlyInMemory?: boolean };
