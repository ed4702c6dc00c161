import { useEffect } from "react";
import { makeUseStore } from "@/providers/SessionStore";

interface BottomTabsAnimation {
	/** The classic layout's bar is to make room, or has made it. */
	animating: boolean;
	/** The bar's height when it was last laid out; the bar itself writes it. */
	navHeight: number;
}

const store = makeUseStore<BottomTabsAnimation>("bottomTabAnimation", {
	animating: false,
	navHeight: 0,
});

export const useSetBottomTabsAnimation = store.useSetStore;
export const useBottomTabsAnimationSubscription = store.useStoreSubscription;

const useAnimating = store.makeSelector(({ animating }) => animating);
export const useIsBottomTabsHidden = (): boolean => useAnimating()[0];

/** Hears of every write, without drawing the caller again. */
export function useBottomTabsAnimationListener(
	callback: (state: BottomTabsAnimation) => void,
): void {
	const { subscribe, getState } = useBottomTabsAnimationSubscription();
	useEffect(() => subscribe(() => callback(getState())), [subscribe, getState, callback]);
}
