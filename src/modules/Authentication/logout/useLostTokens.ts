import { useEffect, useRef, useState } from "react";
import { isAppAway, useAppState } from "@/utils/appState";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { lookAgain, useAuthenticationDispatch, useAuthenticationState } from "../state";

/**
 * A damaged key store loses the tokens, and nothing else of the person: his name, his rights and his news would stay
 * on a phone where nobody is signed in. While the phone is locked the store may only be out of reach, so it is asked
 * once more when somebody has the app before him.
 */
export function useLostTokens(onLost: () => void): void {
	const { isInitializing, isAuthenticated } = useAuthenticationState();
	const dispatch = useAuthenticationDispatch();
	const [isInUse, setIsInUse] = useState(() => !isAppAway());
	useAppState((state) => setIsInUse(state === "active"));
	const isDecided = useRef(false);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, after the start has found nobody
	useEffect(() => {
		if (isInitializing || !isInUse || isDecided.current) return;
		isDecided.current = true;
		if (isAuthenticated || !storage.readString(SESSION_STORAGE_KEY)) return;
		void lookAgain().then(({ hasRefreshToken }) => {
			if (!hasRefreshToken) return onLost();
			dispatch({ type: "INITIALIZE_AUTHENTICATION", payload: { hasRefreshToken } });
		});
	}, [isInitializing, isInUse]);
}
