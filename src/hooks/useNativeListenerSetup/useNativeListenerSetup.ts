import { useEffect } from "react";
import { setAmplitudeSessionId } from "@/graphql/clients";
import { briskoNative, NATIVE_APP_EVENT_NAME } from "@/platform/briskoNative";

const SET_AMPLITUDE_SESSION_ID = "setAmplitudeSessionId";

/** The app's own module tells the session of the product analytics, which requests then carry. */
export function useNativeListenerSetup(): void {
	useEffect(
		() =>
			briskoNative.listen(NATIVE_APP_EVENT_NAME, ({ detail: { action, extra } }) => {
				if (action === SET_AMPLITUDE_SESSION_ID) setAmplitudeSessionId(extra);
			}),
		[],
	);
}
