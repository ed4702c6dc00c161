import { useHeaderHeight } from "@react-navigation/elements";
import { usePreventRemove } from "@react-navigation/native";
import { useState } from "react";
import { Keyboard } from "react-native";
import { useFreeSpace } from "@/tessaline";
import { DisableMask } from "../components/PaymentOverlay/statuses";

/** Money moves while it is "charging". Once it is "paid", another screen takes this one's place. */
export type ChargePhase = "idle" | "charging" | "paid";

/** From the press to what came of it the whole screen is covered, its header too, and nobody can leave it. */
export function useBusyScreen() {
	const [phase, setPhase] = useState<ChargePhase>("idle");
	usePreventRemove(phase === "charging", () => Keyboard.dismiss());
	const loading = phase !== "idle";
	const headerHeight = useHeaderHeight();
	const { height } = useFreeSpace();
	const cover = loading ? <DisableMask styleOverrides={{ top: -headerHeight, height }} /> : null;
	return { loading, setPhase, cover };
}
