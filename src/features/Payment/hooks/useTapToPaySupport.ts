import { useEffect, useState } from "react";
import { cardReader } from "@/platform/cardReader";
import { device } from "@/platform/device";

/** The first iOS version on which the app can take cards. */
const MIN_IOS_VERSION = 18;

const isSystemTooOld = () =>
	device.system() === "ios" && Number.parseInt(device.systemVersion(), 10) < MIN_IOS_VERSION;

/** Whether this phone itself can take a card. */
export function useTapToPaySupport(): { isSupported: boolean; loading: boolean } {
	const [isSupported, setIsSupported] = useState<boolean>();
	useEffect(() => {
		if (isSystemTooOld()) setIsSupported(false);
		else cardReader.supportsTapToPay().then(setIsSupported, () => setIsSupported(false));
	}, []);
	return { isSupported: isSupported ?? false, loading: isSupported === undefined };
}
