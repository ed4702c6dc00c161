import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { beginWith } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import type { UpdateClient } from "../../hooks";
import type { ClientCreateState } from "../../utils/clientCreate";

/** Where the form around it keeps a client who is typed into it. */
const INLINE_CLIENT_FIELD = "inlineClient";

/**
 * Copies the client into the form, so that its draft holds him too, and takes him back from a draft. The
 * copy never counts as a change: the fields that somebody types into do.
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
			beginWith(control, { [INLINE_CLIENT_FIELD]: state });
			setValue(INLINE_CLIENT_FIELD, state);
		}
	}, [kept, state, update, control, setValue]);
}
