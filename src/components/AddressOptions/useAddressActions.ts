import { useRoute } from "@react-navigation/native";
import { useRef } from "react";
import { useIntl } from "react-intl";
import { type BottomSheetHandle, copyTextToClipboard } from "@/tessaline";
import { type Address, buildClipboardText } from "./addressTexts";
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
	copyTextToClipboard(buildClipboardText(address), { message, bottomTabsVisible: true });

/** The press handlers for an address: a tap shows directions, and a long press copies it. */
export function useAddressActions(address: Address, copiedMessage: string) {
	const { formatMessage } = useIntl();
	const sheetRef = useRef<BottomSheetHandle>(null);
	const mapApps = useMapApps();
	const recordInteraction = usePropertyDetailsTrackingEvents(useRoute().name);
	return {
		pressProps: {
			accessibilityHint: formatMessage(messages.addressOptionsSheetA11yHint),
			onPress: () => handleMapAppLaunchBehaviour(address, () => sheetRef.current?.open()),
			onLongPress: () => {
				recordInteraction({
					initialAction: InitialAction.LongPress,
					postTappingAction: PostTappingAction.CopyAddress,
				});
				copyAddressToClipboard(address, copiedMessage);
			},
		},
		sheetProps: {
			address,
			addressOptionsRef: sheetRef,
			mapApps,
			recordPropertyDetailsEvent: recordInteraction,
		},
	};
}
