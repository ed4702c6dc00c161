import { BehaviorSubject, distinctUntilChanged } from "rxjs";
import { type NetworkState, net } from "@/platform/net";

/**
 * The app's definition of "online". A connection without internet access counts as online, and so does an unknown
 * state.
 */
export const isOnline = ({ type, isConnected }: NetworkState): boolean =>
	type === "unknown" || isConnected === true;

const state = new BehaviorSubject(true);
net.listen((next) => state.next(isOnline(next)));

/** For code outside React: emits the current state at once, then each change. */
export const online = state.pipe(distinctUntilChanged());

export const isDeviceOnline = (): boolean => state.value;
