import type { ComponentType, PropsWithChildren, ReactNode } from "react";
import type { SharedValue } from "react-native-reanimated";

/** Whether a drag downwards may refresh instead of scroll: only at the top of the list. */
export type PullGate = SharedValue<boolean> | undefined;

/** How far the content is pulled down for a refresh, and stays down while it runs. */
export const REFRESH_HEIGHT = 55;

/** Makes its one child a region where a pull may begin: anywhere, or as its gate says. */
export type GestureWrapper = ComponentType<PropsWithChildren<{ enableListPullDown?: PullGate }>>;

export interface RefreshableWrapperProps {
	/** Ends the refresh that `onRefresh` has begun. */
	isLoading: boolean;
	onRefresh: () => void;
	children: (parts: { GestureWrapper: GestureWrapper }) => ReactNode;
	/** A negative number makes that side of each region smaller. */
	hitSlop?: { left?: number; right?: number; top?: number; bottom?: number };
	/** Also shows a refresh that no pull has begun. */
	managedLoading?: boolean;
}
