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
export function useClientInDraft(
	state: ClientCreateState,
	update: UpdateClient,
	onRestored?: () => void,
): void {
	const { control, setValue } = useFormContext();
	const clientInForm: ClientCreateState | undefined = useWatch({ name: INLINE_CLIENT_FIELD });
	const latestOnRestoredRef = useLatest(onRestored);
	const lastSyncedRef = useRef<ClientCreateState>(undefined);
	useEffect(() => {
		if (clientInForm && !isEqual(clientInForm, lastSyncedRef.current)) {
			lastSyncedRef.current = clientInForm;
			update(clientInForm);
			latestOnRestoredRef.current?.();
		} else if (!isEqual(state, lastSyncedRef.current)) {
			lastSyncedRef.current = state;
			setDefaultValues(control, { [INLINE_CLIENT_FIELD]: state });
			setValue(INLINE_CLIENT_FIELD, state);
		}
	}, [clientInForm, state, update, control, setValue]);
}
