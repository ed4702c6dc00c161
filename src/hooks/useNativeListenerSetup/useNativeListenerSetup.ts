import { useEffect } from "react";
import { setAmplitudeSessionId } from "@/graphql/clients";
import { briskoNative, NATIVE_APP_EVENT_NAME } from "@/platform/briskoNative";

const SET_AMPLITUDE_SESSION_ID = "setAmplitudeSessionId";

/** Receives the analytics session's id from the native module. Requests then include it. */
export function useNativeListenerSetup(): void {
	useEffect(
		() =>
			briskoNative.listen(NATIVE_APP_EVENT_NAME, ({ detail: { action, extra } }) => {
				if (action === SET_AMPLITUDE_SESSION_ID) setAmplitudeSessionId(extra);
			}),
		[],
	);
}
