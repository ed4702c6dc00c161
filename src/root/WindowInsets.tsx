import type { PropsWithChildren } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { WindowInsetsContext } from "@/tessaline";

/** Reads the insets directly below the component that measures them, before others have subtracted their part. */
export const WindowInsets = ({ children }: PropsWithChildren) => (
	<WindowInsetsContext value={useSafeAreaInsets()}>{children}</WindowInsetsContext>
);
