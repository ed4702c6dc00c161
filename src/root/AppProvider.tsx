import { useEffect, useState } from "react";
import { AppState } from "react-native";
import { App } from "./App";
import { nest } from "./nest";
import { providers } from "./providers";
import { useFonts } from "./useFonts";

interface Props {
	/** The phone started the script only to run a background task. */
	isHeadless: boolean;
}

export function AppProvider({ isHeadless }: Props) {
	const [isForeground, setIsForeground] = useState(!isHeadless);
	const hasFonts = useFonts();

	useEffect(() => {
		const follow = (state: string | null) => {
			if (state === "active") setIsForeground(true);
		};
		const subscription = AppState.addEventListener("change", follow);
		// The person may have opened the app while the script was still loading.
		follow(AppState.currentState);
		return () => subscription.remove();
	}, []);

	return isForeground && hasFonts ? nest(providers, <App />) : null;
}
