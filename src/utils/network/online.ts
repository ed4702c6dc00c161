import { BehaviorSubject, distinctUntilChanged } from "rxjs";
import { type NetworkState, net } from "@/platform/net";

/**
 * What "offline" means, for the whole app. A connection without internet access counts as online; so does
 * a phone that hasn't said anything yet.
 */
export const isOnline = ({ type, isConnected }: NetworkState): boolean =>
	type === "unknown" || isConnected === true;

const state = new BehaviorSubject(true);
net.listen((next) => state.next(isOnline(next)));

/** For code without a screen: the present answer at once, then each change. */
export const online = state.pipe(distinctUntilChanged());

export const isDeviceOnline = (): boolean => state.value;
