import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { DOUBLE_TAP } from "../routes";
import { navigationRef } from "../routes/navigationRef";

/** Takes the second of two quick taps, whose first one has just brought this screen under the finger. */
export function OpeningShield() {
	const isFocused = useIsFocused();
	// No tap has brought the screen that the app starts with.
	const [isUp, setIsUp] = useState(() => navigationRef.isReady());
	useEffect(() => {
		// It stands again before the screen does, whenever one comes back to it.
		if (!isFocused) return setIsUp(true);
		const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP);
		return () => clearTimeout(timer);
	}, [isFocused]);
	return isUp ? <View style={StyleSheet.absoluteFill} /> : null;
}
