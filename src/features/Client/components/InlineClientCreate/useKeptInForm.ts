import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { setDefaultValues } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import type { UpdateClient } from "../../hooks";
import type { ClientCreateState } from "../../utils/clientCreate";

/** The form field that holds a client typed into the form. */
const INLINE_CLIENT_FIELD = "inlineClient";

/**
 * Copies the client into the form, so that its draft includes it, and restores it from a draft. The copy never counts
 * as a change: the fields that the user types into do.
 */
export function useKeptInForm(
	state: ClientCreateState,
	update: UpdateClient,
	onTakenBack?: () => void,
): void {
	const { control, setValue } = useFormContext();
	const kept: ClientCreateState | undefined = useWatch({ name: INLINE_CLIENT_FIELD });
	const takenBack = useLatest(onTakenBack);
	const written = useRef<ClientCreateState>(undefined);
	useEffect(() => {
		if (kept && !isEqual(kept, written.current)) {
			written.current = kept;
			update(kept);
			takenBack.current?.();
		} else if (!isEqual(state, written.current)) {
			written.current = state;
			setDefaultValues(control, { [INLINE_CLIENT_FIELD]: state });
			setValue(INLINE_CLIENT_FIELD, state);
		}
	}, [kept, state, update, control, setValue]);
}
