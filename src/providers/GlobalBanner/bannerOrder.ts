import type { ReactNode } from "react";

/** What a source puts above all screens. */
export interface BannerData {
	/** A banner with the same one takes its place. */
	id: string;
	category: "systemAlert" | "globalMessage" | "oobMessage";
	severity: "notice" | "warning" | "error" | "network";
	title?: string;
	content?: ReactNode;
	/** All that the strip above the screens says, in one line beside the action. */
	summary?: string;
	/** Whether the person may close it. */
	dismissable: boolean;
	/** Runs when he does. */
	onDismiss?: () => void;
	action?: { label: string; onPress: () => void };
}

const ranks: Record<BannerData["severity"], number> = {
	network: 0,
	error: 1,
	warning: 2,
	notice: 3,
};

/** The most pressing first, and of two equals the older one. A replaced banner keeps its age. */
export function withBanner(all: readonly BannerData[], banner: BannerData): BannerData[] {
	const isKnown = all.some(({ id }) => id === banner.id);
	const next = isKnown ? all.map((one) => (one.id === banner.id ? banner : one)) : [...all, banner];
	return next.sort((one, other) => ranks[one.severity] - ranks[other.severity]);
}
