import { useMemo } from "react";
import { useCreateRights } from "@/modules/CreateSources";
import { useAuthorize } from "@/providers/Authorization";
import { useHomeForAttachmentsSplit } from "./useHomeForAttachmentsSplit";

/** What the user may see of clients, and do with them. */
export function useClientViewPermissions() {
	const { can } = useAuthorize();
	const canSeeFiles = useHomeForAttachmentsSplit();
	const { requests, quotes, jobs, invoices } = useCreateRights();
	const canCreateWork = requests || quotes || jobs || invoices;
	return useMemo(
		() => ({
			canCreateWork,
			canSeeWork: can("viewClientWorkList"),
			canEditClient: can("editClients"),
			canReadNotes: can("viewClientNotes"),
			canWriteNotes: can("editClientNotes"),
			canSeeFiles,
			canCall: can("viewClientPhone"),
			canSendTexts: can("viewTwoWaySms") && can("viewMessageCenter"),
			canReadTexts: can("viewMessageCenterMessages"),
			canManageLeadSources: can("manageLeadAttribution"),
		}),
		[can, canSeeFiles, canCreateWork],
	);
}

export type ClientPermissions = ReturnType<typeof useClientViewPermissions>;
