import type { ReactNode } from "react";

/** A banner above all screens. */
export interface BannerData {
	/** A banner replaces an earlier one with the same id. */
	id: string;
	category: "systemAlert" | "globalMessage" | "oobMessage";
	severity: "notice" | "warning" | "error" | "network";
	title?: string;
	content?: ReactNode;
	/** A short text for the one-line banner, beside the action. */
	summary?: string;
	dismissable: boolean;
	onDismiss?: () => void;
	action?: { label: string; onPress: () => void };
}

const ranks: Record<BannerData["severity"], number> = {
	network: 0,
	error: 1,
	warning: 2,
	notice: 3,
};

/** Sorts by severity, then by age. A replaced banner keeps its age. */
export function withBanner(banners: readonly BannerData[], newBanner: BannerData): BannerData[] {
	const isReplacement = banners.some(({ id }) => id === newBanner.id);
	const newBanners = isReplacement
		? banners.map((banner) => (banner.id === newBanner.id ? newBanner : banner))
		: [...banners, newBanner];
	return newBanners.sort((one, other) => ranks[one.severity] - ranks[other.severity]);
}
