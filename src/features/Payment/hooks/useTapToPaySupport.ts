import { useEffect, useState } from "react";
import { cardReader } from "@/platform/cardReader";
import { device } from "@/platform/device";

/** The first iOS version on which the app can take cards. */
const IOS_18 = 18;

const isTooOld = () =>
	device.system() === "ios" && Number.parseInt(device.systemVersion(), 10) < IOS_18;

/** Whether this phone itself can take a card. */
export function useTapToPaySupport(): { isSupported: boolean; loading: boolean } {
	const [isSupported, setIsSupported] = useState<boolean>();
	useEffect(() => {
		if (isTooOld()) setIsSupported(false);
		else cardReader.supportsTapToPay().then(setIsSupported, () => setIsSupported(false));
	}, []);
	return { isSupported: isSupported ?? false, loading: isSupported === undefined };
}
