import { useEffect, useRef, useState } from "react";
import { isAppInBackground, useAppState } from "@/utils/appState";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { rereadSignIn, useAuthenticationDispatch, useAuthenticationState } from "../state";

/**
 * A damaged key store loses the tokens, but the user's other data would stay on a phone where no user is signed in. A
 * locked phone may only deny access to the store, so the tokens are read again once the app is in the foreground.
 */
export function useLostTokens(onLost: () => void): void {
	const { isInitializing, isAuthenticated } = useAuthenticationState();
	const dispatch = useAuthenticationDispatch();
	const [isInUse, setIsInUse] = useState(() => !isAppInBackground());
	useAppState((state) => setIsInUse(state === "active"));
	const isDecided = useRef(false);
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs once, if the start found no sign-in
	useEffect(() => {
		if (isInitializing || !isInUse || isDecided.current) return;
		isDecided.current = true;
		if (isAuthenticated || !storage.readString(SESSION_STORAGE_KEY)) return;
		void rereadSignIn().then(({ hasRefreshToken }) => {
			if (!hasRefreshToken) return onLost();
			dispatch({ type: "INITIALIZE_AUTHENTICATION", payload: { hasRefreshToken } });
		});
	}, [isInitializing, isInUse]);
}
