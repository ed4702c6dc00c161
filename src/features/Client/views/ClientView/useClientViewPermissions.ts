import { useMemo } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { useHomeForAttachmentsSplit } from "../../hooks";
import type { ClientPermissions } from "./ClientView";

/** The same object until one of them changes, so that the view isn't drawn again for nothing. */
export function useClientViewPermissions(): ClientPermissions {
	const { can } = useAuthorize();
	const canEditClient = can("editClients");
	const canReadNotes = can("viewClientNotes");
	const canWriteNotes = can("editClientNotes");
	const canSeeFiles = useHomeForAttachmentsSplit();
	const canSendTexts = can("viewTwoWaySms") && can("viewMessageCenter");
	return useMemo(
		() => ({ canEditClient, canReadNotes, canWriteNotes, canSeeFiles, canSendTexts }),
		[canEditClient, canReadNotes, canWriteNotes, canSeeFiles, canSendTexts],
	);
}
