import { createElement, type ReactNode, useEffect, useState } from "react";
import { AppState } from "react-native";
import { SentryProfiler } from "@/components/SentryProfiler";
import { initializeConnectionTokenListener } from "@/features/Payment/cardReader/initializeConnectionTokenListener";
import { setAppForegroundHasMounted } from "@/graphql/clients/appForeground";
import { App } from "./App";
import { providers } from "./providers";
import { useFonts } from "./useFonts";

interface Props {
	/** The phone started the script only for a background task. */
	isHeadless: boolean;
}

const app = providers.reduceRight<ReactNode>(
	(children, Provider) => createElement(Provider, null, children),
	<SentryProfiler name="NavigationContainer">
		<App />
	</SentryProfiler>,
);

/** Renders nothing and sends no queries until the app is in the foreground. */
export function AppProvider({ isHeadless }: Props) {
	const [isForeground, setIsForeground] = useState(!isHeadless);
	const hasFonts = useFonts();

	// biome-ignore lint/correctness/useExhaustiveDependencies: runs only when mounting
	useEffect(() => {
		// The card reader asks for a token whenever it connects, also while no screen is shown.
		initializeConnectionTokenListener();
		const handleAppState = (state: string | null | undefined) => {
			if (state === "active") setIsForeground(true);
		};
		const subscription = AppState.addEventListener("change", handleAppState);
		// The user may have opened the app while the script was loading.
		handleAppState(AppState.currentState);
		if (isForeground) setAppForegroundHasMounted();
		return () => subscription?.remove();
	}, []);

	return isForeground && hasFonts ? app : null;
}
