import { useCallback } from "react";
import { PROPERTY_DETAILS_INTERACTION, useRecordEvent } from "@/utils/analytics";

export enum InitialAction {
	Tapping = "Tapping",
	TappingVisitIcon = "Tapping Visit Icon",
	LongPress = "Long Press",
}

export enum PostTappingAction {
	CopyAddress = "Copy Address",
	OpenNativeMapApp = "Open Native Map App",
}

interface PropertyDetailsInteraction {
	initialAction: InitialAction;
	/** May also be the name of the map app. */
	postTappingAction: string;
}

export type RecordPropertyDetails = (interaction: PropertyDetailsInteraction) => void;

/** Records how users interact with an address. `source` names the screen. */
export function usePropertyDetailsTrackingEvents(source: string): RecordPropertyDetails {
	const record = useRecordEvent({
		name: PROPERTY_DETAILS_INTERACTION,
		customAttributes: { source },
		sendToAmplitude: true,
	});
	return useCallback(
		({ initialAction, postTappingAction }) =>
			record({ initial_action: initialAction, post_tapping_action: postTappingAction }),
		[record],
	);
}
