import { type PropsWithChildren, useRef } from "react";
import { useFormEditModeContext } from "@/providers/AppState";
import { AuthorizationContext, useAuthorizeContext } from "@/providers/Authorization";

/**
 * New rights reach the screens once no form is open: with fewer rights a form may lose its fields or its record, and
 * what was typed with them. The service decides in any case.
 */
export function RightsWhileEditing({ children }: PropsWithChildren) {
	const rights = useAuthorizeContext();
	const shown = useRef(rights);
	if (!useFormEditModeContext().isEditing) shown.current = rights;
	return <AuthorizationContext value={shown.current}>{children}</AuthorizationContext>;
}
