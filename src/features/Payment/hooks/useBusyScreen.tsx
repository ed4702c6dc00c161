import { useHeaderHeight } from "@react-navigation/elements";
import { usePreventRemove } from "@react-navigation/native";
import { useState } from "react";
import { Keyboard } from "react-native";
import { useFreeSpace } from "@/tessaline";
import { DisableMask } from "../components/PaymentOverlay/DisableMask";

/** A charge is running while it is "charging". Once it is "paid", another screen replaces this one. */
export type ChargePhase = "idle" | "charging" | "paid";

/** During a charge, covers the whole screen with its header and prevents leaving it. */
export function useBusyScreen() {
	const [phase, setPhase] = useState<ChargePhase>("idle");
	usePreventRemove(phase === "charging", () => Keyboard.dismiss());
	const loading = phase !== "idle";
	const headerHeight = useHeaderHeight();
	const { height } = useFreeSpace();
	const cover = loading ? <DisableMask styleOverrides={{ top: -headerHeight, height }} /> : null;
	return { loading, setPhase, cover };
}
