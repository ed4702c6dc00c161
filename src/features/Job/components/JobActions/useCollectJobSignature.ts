import {
	COLLECT_SIGNATURE_ROUTE,
	CollectSignatureObjects,
	navigateBack,
	open,
} from "@/navigation/routes";
import { type Job, useJobPermissions } from "../../hooks";

/** Lets the client sign the job. Afterwards it is as it was: the client, who still holds the phone, must not read its notes. */
export function useCollectJobSignature({ id, jobNumber, total }: Job): () => void {
	const { canViewPricing } = useJobPermissions();
	return () =>
		open(COLLECT_SIGNATURE_ROUTE, {
			signatureObject: CollectSignatureObjects.JOB,
			objectId: id,
			objectNumber: jobNumber,
			cost: canViewPricing ? (total ?? undefined) : undefined,
			isRequired: true,
			onSuccess: navigateBack,
		});
}
