import {
	COLLECT_SIGNATURE_ROUTE,
	CollectSignatureObjects,
	JOB_VIEW_ROUTE,
	JobViewTabScreenName,
	open,
} from "@/navigation/routes";
import { type Job, useJobPermissions } from "../../hooks";

/** Lets the client sign the job, and then opens its notes, which list the signature. */
export function useCollectJobSignature({ id, jobNumber, total }: Job): () => void {
	const { canViewNotes, canViewPricing } = useJobPermissions();
	const screen = canViewNotes ? JobViewTabScreenName.NotesTab : JobViewTabScreenName.JobTab;
	return () =>
		open(COLLECT_SIGNATURE_ROUTE, {
			signatureObject: CollectSignatureObjects.JOB,
			objectId: id,
			objectNumber: jobNumber,
			cost: canViewPricing ? (total ?? undefined) : undefined,
			isRequired: true,
			onSuccess: () => open(JOB_VIEW_ROUTE, { jobId: id, screen }),
		});
}
