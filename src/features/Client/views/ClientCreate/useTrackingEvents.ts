import { useEffect } from "react";
import {
	ABANDONED_CREATION,
	CLICKED_ADD_FROM_CONTACT,
	CLIENT_CREATED,
	IMPORTED_CONTACT,
	useRecordEvent,
	VIEWED_PAGE,
} from "@/utils/analytics";

/** Analytics of adding a client. */
export function useTrackingEvents() {
	const recordView = useRecordEvent({
		name: VIEWED_PAGE,
		customAttributes: { source: "CLIENT_CREATE" },
		sendToAmplitude: true,
	});
	useEffect(() => recordView(), [recordView]);
	return {
		recordAddFromContactClickEvent: useRecordEvent({ name: CLICKED_ADD_FROM_CONTACT }),
		recordContactImportedEvent: useRecordEvent({ name: IMPORTED_CONTACT }),
		recordAbandonClientCreateEvent: useRecordEvent({
			name: ABANDONED_CREATION,
			customAttributes: { source: "client" },
			sendToAmplitude: true,
		}),
		recordClientCreatedEvent: useRecordEvent({ name: CLIENT_CREATED, sendToAmplitude: true }),
	};
}
