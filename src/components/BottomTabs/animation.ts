import { useEffect } from "react";
import { makeUseStore } from "@/providers/SessionStore";

interface BottomTabsAnimation {
	/** Whether the classic layout's bar is hidden or being hidden. */
	animating: boolean;
	/** The bar's last measured height, which the bar itself updates. */
	navHeight: number;
}

const store = makeUseStore<BottomTabsAnimation>("bottomTabAnimation", {
	animating: false,
	navHeight: 0,
});

export const useSetBottomTabsAnimation = store.useSetStore;
export const useBottomTabsAnimationSubscription = store.useStoreSubscription;

const useIsAnimating = store.makeSelector(({ animating }) => animating);

export function useIsBottomTabsHidden(): boolean {
	const [isAnimating] = useIsAnimating();
	return isAnimating;
}

/** Calls `callback` on every change, without rerendering the component. */
export function useBottomTabsAnimationListener(
	callback: (state: BottomTabsAnimation) => void,
): void {
	const { subscribe, getState } = useBottomTabsAnimationSubscription();
	useEffect(() => subscribe(() => callback(getState())), [subscribe, getState, callback]);
}
