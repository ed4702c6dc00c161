import type { ReactNode } from "react";

export interface DisclosureProps {
	header?: ReactNode;
	content?: ReactNode;
	open: boolean;
	onToggle: () => void;
	isEmpty?: boolean;
	animationDuration?: number;
}
