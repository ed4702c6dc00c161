import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { setDefaultValues } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import type { UpdateClient } from "../../hooks";
import type { ClientCreateState } from "../../utils/clientCreate";

/** The form field with a copy of the client. Drafts are stored with this name. */
const INLINE_CLIENT_FIELD = "inlineClient";

/**
 * Copies the client into the form, so that its draft includes it, and restores it from a draft. The copy never counts
 * as a change: the fields that the user types into do.
 */
export function useClientInDraft(
	client: ClientCreateState,
	update: UpdateClient,
	onRestored?: () => void,
): void {
	const { control, setValue } = useFormContext();
	const clientInForm: ClientCreateState | undefined = useWatch({ name: INLINE_CLIENT_FIELD });
	const latestOnRestoredRef = useLatest(onRestored);
	/** The client that the form and this screen had in common last. */
	const lastSyncedRef = useRef<ClientCreateState>(undefined);
	useEffect(() => {
		const isRestored = clientInForm && !isEqual(clientInForm, lastSyncedRef.current);
		if (isRestored) {
			lastSyncedRef.current = clientInForm;
			update(clientInForm);
			latestOnRestoredRef.current?.();
			return;
		}
		if (isEqual(client, lastSyncedRef.current)) return;
		lastSyncedRef.current = client;
		setDefaultValues(control, { [INLINE_CLIENT_FIELD]: client });
		setValue(INLINE_CLIENT_FIELD, client);
	}, [clientInForm, client, update, control, setValue]);
}
