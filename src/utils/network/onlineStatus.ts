import { BehaviorSubject, distinctUntilChanged } from "rxjs";
import { type NetworkState, net } from "@/platform/net";

/** The app's definition of "online". Includes connections without internet access, and an unknown state. */
export const isOnline = ({ type, isConnected }: NetworkState): boolean =>
	type === "unknown" || isConnected === true;

const latestStatus = new BehaviorSubject(true);
net.listen((state) => latestStatus.next(isOnline(state)));

/** For code outside React: emits the current status at once, then each change. */
export const onlineStatus = latestStatus.pipe(distinctUntilChanged());

export const isDeviceOnline = (): boolean => latestStatus.value;
