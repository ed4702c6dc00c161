import { type PropsWithChildren, useRef } from "react";
import { useFormEditModeContext } from "@/providers/AppState";
import { AuthorizationContext, useAuthorizeContext } from "@/providers/Authorization";

/**
 * Passes changed rights to the screens only while no form is open. With fewer rights, a form could lose fields or its
 * record, and the input with them. The service checks every request anyway.
 */
export function KeepRightsWhileEditing({ children }: PropsWithChildren) {
	const rights = useAuthorizeContext();
	const { isEditing } = useFormEditModeContext();
	const rightsOfScreens = useRef(rights);
	if (!isEditing) rightsOfScreens.current = rights;
	return <AuthorizationContext value={rightsOfScreens.current}>{children}</AuthorizationContext>;
}
