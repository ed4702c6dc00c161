import type { PropsWithChildren } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { WindowInsetsContext } from "@/tessaline";

/** Directly below what measures them: further down something may leave room for them already. */
export const WindowInsets = ({ children }: PropsWithChildren) => (
	<WindowInsetsContext value={useSafeAreaInsets()}>{children}</WindowInsetsContext>
);
