import type { ComponentType, PropsWithChildren, ReactNode } from "react";
import type { SharedValue } from "react-native-reanimated";

/** Whether a drag downwards may refresh instead of scroll: only at the top of the list. */
export type PullGate = SharedValue<boolean> | undefined;

/** How far the content is pulled down for a refresh, and stays down while it runs. */
export const REFRESH_HEIGHT = 55;

/** Marks its child as an area where a pull may begin: always, or only while the gate is open. */
export type GestureWrapper = ComponentType<PropsWithChildren<{ enableListPullDown?: PullGate }>>;

export interface RefreshableWrapperProps {
	/** The refresh that `onRefresh` started ends when this becomes false. */
	isLoading: boolean;
	onRefresh: () => void;
	children: (parts: { GestureWrapper: GestureWrapper }) => ReactNode;
	/** A negative number shrinks the areas on that side. */
	hitSlop?: { left?: number; right?: number; top?: number; bottom?: number };
	/** Also shows refreshes that weren't started by a pull. */
	managedLoading?: boolean;
}
