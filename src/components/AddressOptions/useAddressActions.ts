import { useRoute } from "@react-navigation/native";
import { useRef } from "react";
import { useIntl } from "react-intl";
import { type BottomSheetHandle, copyTextToClipboard } from "@/tessaline";
import { type Address, copyText } from "./addressTexts";
import { handleMapAppLaunchBehaviour } from "./launchPreference";
import { useMapApps } from "./mapApps";
import { messages } from "./messages";
import {
	InitialAction,
	PostTappingAction,
	usePropertyDetailsTrackingEvents,
} from "./usePropertyDetailsTrackingEvents";

/** The toast appears only once the address has been copied. */
export const copyAddressToClipboard = (address: Address, message: string): void =>
	copyTextToClipboard(copyText(address), { message, bottomTabsVisible: true });

/** The press handlers for an address: a tap shows directions, and a long press copies it. */
export function useAddressActions(address: Address, copiedMessage: string) {
	const { formatMessage } = useIntl();
	const sheet = useRef<BottomSheetHandle>(null);
	const mapApps = useMapApps();
	const record = usePropertyDetailsTrackingEvents(useRoute().name);
	return {
		presses: {
			accessibilityHint: formatMessage(messages.addressOptionsSheetA11yHint),
			onPress: () => handleMapAppLaunchBehaviour(address, () => sheet.current?.open()),
			onLongPress: () => {
				record({
					initialAction: InitialAction.LongPress,
					postTappingAction: PostTappingAction.CopyAddress,
				});
				copyAddressToClipboard(address, copiedMessage);
			},
		},
		sheet: {
			address,
			addressOptionsRef: sheet,
			mapApps,
			recordPropertyDetailsEvent: record,
		},
	};
}
