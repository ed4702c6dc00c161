import { BehaviorSubject, distinctUntilChanged } from "rxjs";
import { type NetworkState, net } from "@/platform/net";

/** The app's definition of "online". Includes connections without internet access, and an unknown state. */
export const isOnline = ({ type, isConnected }: NetworkState): boolean =>
	type === "unknown" || isConnected === true;

const state = new BehaviorSubject(true);
net.listen((next) => state.next(isOnline(next)));

/** For code outside React: emits the current state at once, then each change. */
export const onlineStatus = state.pipe(distinctUntilChanged());

export const isDeviceOnline = (): boolean => state.value;
