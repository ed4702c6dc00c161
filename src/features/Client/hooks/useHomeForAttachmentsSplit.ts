import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Whether a client's files have a tab of their own. */
export function useHomeForAttachmentsSplit(): boolean {
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	return can("viewClientMedia") && flagEnabled(FLAGS.HomeForAttachments);
}
