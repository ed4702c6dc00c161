import { createContext } from "react";
import type { SubmitForm } from "./types";

interface FormEngine {
	/** For an action that goes on only when the form is saved. */
	submitOrReject: SubmitForm;
	/** Hands a failure to whoever tells the user; without anyone, the form does. */
	reportFailure: (
		error: unknown,
		onError: ((error: unknown) => void) | undefined,
		title?: string,
	) => void;
	/** What went wrong last time is no longer true. */
	forgetFailure: () => void;
	/** Lets the user leave without being asked. */
	removeGuard: () => void;
}

/** What the save button's secondary actions need of the form around them; there may be none. */
export const FormEngineContext = createContext<FormEngine | undefined>(undefined);
