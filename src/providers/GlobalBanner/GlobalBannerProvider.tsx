import { createContext, type PropsWithChildren, useContext, useMemo, useState } from "react";
import { type BannerData, withBanner } from "./bannerOrder";

interface BannerActions {
	/** Returns the banner as it is shown. */
	addBannerData(banner: BannerData): BannerData;
	removeBannerData(id: string): void;
	/** Hides all banners, for example while the camera is open. */
	setManualHide(hidden: boolean): void;
}

interface Banners {
	/** The first one is shown. */
	bannerData: readonly BannerData[];
	isManuallyHidden: boolean;
	isGlobalBannerVisible: boolean;
}

const BannersContext = createContext<Banners>({
	bannerData: [],
	isManuallyHidden: false,
	isGlobalBannerVisible: false,
});
BannersContext.displayName = "GlobalBannerContext";

const ActionsContext = createContext<BannerActions>({
	addBannerData: (banner) => banner,
	removeBannerData: () => undefined,
	setManualHide: () => undefined,
});
ActionsContext.displayName = "GlobalBannerActionsContext";

/** For components that add banners. They aren't re-rendered when the list of banners changes. */
export const useGlobalBannerActions = () => useContext(ActionsContext);

export const useGlobalBannerContext = (): Banners & BannerActions => ({
	...useContext(BannersContext),
	...useContext(ActionsContext),
});

export function GlobalBannerProvider({ children }: PropsWithChildren) {
	const [bannerData, setBannerData] = useState<readonly BannerData[]>([]);
	const [isManuallyHidden, setManualHide] = useState(false);

	const actions = useMemo<BannerActions>(() => {
		const removeBannerData = (id: string) =>
			setBannerData((current) => {
				const remaining = current.filter((banner) => banner.id !== id);
				// Keeps the same list if nothing was removed, to avoid re-renders.
				return remaining.length < current.length ? remaining : current;
			});
		return {
			addBannerData(banner) {
				const close = () => {
					removeBannerData(banner.id);
					banner.onDismiss?.();
				};
				const visibleBanner = { ...banner, onDismiss: banner.dismissable ? close : undefined };
				setBannerData((current) => withBanner(current, visibleBanner));
				return visibleBanner;
			},
			removeBannerData,
			setManualHide,
		};
	}, []);
	const banners = useMemo(
		() => ({
			bannerData,
			isManuallyHidden,
			isGlobalBannerVisible: bannerData.length > 0 && !isManuallyHidden,
		}),
		[bannerData, isManuallyHidden],
	);
	return (
		<ActionsContext value={actions}>
			<BannersContext value={banners}>{children}</BannersContext>
		</ActionsContext>
	);
}
