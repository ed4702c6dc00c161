import { useMemo } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { useHomeForAttachmentsSplit } from "./useHomeForAttachmentsSplit";

/** What the person may see of clients, and do with them. */
export function useClientViewPermissions() {
	const { can } = useAuthorize();
	const canSeeFiles = useHomeForAttachmentsSplit();
	return useMemo(
		() => ({
			canEditClient: can("editClients"),
			canReadNotes: can("viewClientNotes"),
			canWriteNotes: can("editClientNotes"),
			canSeeFiles,
			canCall: can("viewClientPhone"),
			canSendTexts: can("viewTwoWaySms") && can("viewMessageCenter"),
			canReadTexts: can("viewMessageCenterMessages"),
			canManageLeadSources: can("manageLeadAttribution"),
		}),
		[can, canSeeFiles],
	);
}

export type ClientPermissions = ReturnType<typeof useClientViewPermissions>;
