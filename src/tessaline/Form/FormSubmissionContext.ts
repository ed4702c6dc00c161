import { createContext } from "react";
import type { SubmitForm } from "./types";

interface FormSubmission {
	/** Saves the form. For an action that continues only if that succeeds. */
	submitOrReject: SubmitForm;
	/** Passes a failure to `onError`. Without it, the form shows the failure itself. */
	reportFailure: (
		error: unknown,
		onError: ((error: unknown) => void) | undefined,
		title?: string,
	) => void;
	/** Hides the last failure, which no longer applies. */
	clearFailure: () => void;
	/** Lets the user leave without a question. */
	allowLeaving: () => void;
}

/** The parts of the surrounding form that the save button's other actions need. Undefined outside a form. */
export const FormSubmissionContext = createContext<FormSubmission | undefined>(undefined);
