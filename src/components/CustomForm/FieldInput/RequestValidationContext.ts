import { createContext } from "react";

/** How strictly answers are validated. */
export const RequestValidationContext = createContext({
	isEdit: false,
	/** The client has sent the answers: a required one can be changed, but not cleared. */
	isExternal: false,
});
RequestValidationContext.displayName = "RequestValidationContext";
