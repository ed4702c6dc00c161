import type { SubmissionDetailsFragment } from "@/graphql/documents/forms.generated";
import type { Attributes } from "@/utils/analytics";
import type { Owner } from "@/utils/storage";
import type { FormValues } from "./answers";

export type SavedSubmission = SubmissionDetailsFragment;

/** As much of a visit as the screens of its forms need when they are opened without it. */
export interface VisitOfForm {
	id: string;
	job?: { id: string; title?: string | null; jobNumber?: number } | null;
	startAt?: string | null;
	visitClient?: { id: string; name?: string | null } | null;
	visitProperty?: { id: string } | null;
}

/** What the phone shows of a save until the service has answered. */
type ExpectedSubmission = Pick<
	SavedSubmission,
	"id" | "formId" | "unansweredRequiredFieldsCount" | "updatedAt" | "lastUpdatedBy"
> & { form: Pick<SavedSubmission["form"], "id" | "name"> };

export interface SubmissionRequest {
	submissionId: string;
	formId: string;
	/** `values` holds the answers that were changed on this phone, and no others. */
	variables: {
		visitId: string;
		formId: string;
		values: FormValues;
		/** What the form showed in their place as they were typed. */
		shown?: FormValues;
		/** What the questions were, should the form have lost them by then. */
		labels?: Record<string, string>;
	};
	optimisticResponse: { data: { submission: ExpectedSubmission } };
	metadata: { visit: VisitOfForm };
	/** Of the answers, for analytics. */
	report?: Attributes;
}

/** An answer that somebody else has changed since this phone showed it. */
export interface ChangedAnswer {
	name: string;
	question: string;
	theirs: unknown;
	/** Who has changed the form last. */
	by?: string;
}

/** A save that has left the phone and got no answer. */
export interface FormAttempt {
	/** By the phone's clock, in milliseconds. */
	at: number;
	/** The service has had its last word on it. */
	isAnswered?: boolean;
	values: FormValues;
	/** When the form had been changed last before it left. */
	updatedAt?: string;
}

export interface QueuedSubmission {
	id: string;
	request: SubmissionRequest;
	/** One that is completed is only left in the phone's database, until its photos are gone. */
	status:
		| "pending_uploads"
		| "ready_for_submission"
		| "submitting"
		/** Its author has to say which of two answers counts. */
		| "asking"
		/** The service has the rest; these answers have no place in the form any more, and wait for another one. */
		| "displaced"
		| "completed"
		| "failed";
	/** Times of the phone, as text. */
	createdAt: string;
	updatedAt: string;
	retryCount?: number;
	/** Whose work it is: it is sent with his token only. */
	owner: Owner;
	/** The last one without an answer. */
	attempt?: FormAttempt;
	/** What its author is asked about. */
	changed?: readonly ChangedAnswer[];
	/** The phone was too full: it goes out as long as the app runs. */
	isOnlyInMemory?: boolean;
	/** Why the service won't take it; empty when it gave no answer at all. */
	error?: readonly string[];
}

/** How far a save has come when its screen may go on. */
export type SubmissionOutcome =
	| { submission: SavedSubmission }
	/** The phone has it, and sends it by itself; with the end of the app it would be lost where that was too full. */
	| { waitsFor: "network" | "uploads" | "answer"; isOnlyInMemory?: boolean };
