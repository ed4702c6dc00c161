import type { ReactNode } from "react";

export interface ErrorMessageWrapperProps {
	message?: string;
	/** "card" sets the line in like the content of a card. */
	wrapFor?: "card" | "default";
	children?: ReactNode;
	/** Puts the cursor into what is wrapped, when a failed save leads here. */
	focus?: () => void;
}
