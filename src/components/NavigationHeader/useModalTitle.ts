import { useMemo } from "react";
import { useModalHeader } from "./useModalHeader";

/** Gives a modal form the usual header with its title. The assistant is left out where a client holds the phone. */
export function useModalTitle(title: string, hasAssistant = true): void {
	useModalHeader({
		overrides: useMemo(
			() => ({ title, ...(!hasAssistant && { headerRight: () => null }) }),
			[title, hasAssistant],
		),
	});
}
