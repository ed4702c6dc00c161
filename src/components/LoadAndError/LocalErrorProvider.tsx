import { createContext, type PropsWithChildren, useContext, useState } from "react";
import type { ViewError } from "./getErrorMessage";

type SetError = (error: ViewError) => void;

// Two contexts, so that a component that only reports an error isn't rerendered when it changes.
const ErrorContext = createContext<{ localError: ViewError } | undefined>(undefined);
const SetErrorContext = createContext<SetError | undefined>(undefined);

/** Lets any component of a screen show its own error in the screen's banner. */
export function LocalErrorProvider({ children }: PropsWithChildren) {
	const [localError, setLocalError] = useState<ViewError>();
	return (
		<SetErrorContext value={setLocalError}>
			<ErrorContext value={{ localError }}>{children}</ErrorContext>
		</SetErrorContext>
	);
}

export function useLocalErrorUpdaterContext(): SetError {
	const setError = useContext(SetErrorContext);
	if (!setError) {
		throw new Error("useLocalErrorUpdaterContext must be used within a LocalErrorProvider");
	}
	return setError;
}

export function useInternalLoadAndErrorStateContext(enableContext = false): ViewError {
	const context = useContext(ErrorContext);
	if (!enableContext) return undefined;
	if (!context) {
		throw new Error("useInternalLoadAndErrorStateContext must be used within a LocalErrorProvider");
	}
	return context.localError;
}
