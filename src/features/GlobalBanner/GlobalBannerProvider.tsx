import type { PropsWithChildren } from "react";

/** The banners above all screens; so far it only renders the app. */
export function GlobalBannerProvider({ children }: PropsWithChildren) {
	return children;
}
