import { createContext } from "react";

/** How strict the answers of a form are. */
export const RequestValidationContext = createContext({
	isEdit: false,
	/** The client has sent the answers: one that was required may be changed, not emptied. */
	isExternal: false,
});
RequestValidationContext.displayName = "RequestValidationContext";
