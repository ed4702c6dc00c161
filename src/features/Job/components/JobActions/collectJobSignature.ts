import { BillingStrategy } from "@/graphql/enums";
import {
	COLLECT_SIGNATURE_ROUTE,
	CollectSignatureObjects,
	navigateBack,
	open,
} from "@/navigation/routes";
import type { Job } from "../../hooks";

/** Lets the client sign the job. Then only that screen closes: the client, who still holds the phone, must not read the notes. */
export function collectJobSignature({ id, jobNumber, total, billingType }: Job): void {
	// Where each visit is billed, the total is that of a usual one, without what was added to some.
	const hasTotal = billingType !== BillingStrategy.VISIT_BASED;
	open(COLLECT_SIGNATURE_ROUTE, {
		signatureObject: CollectSignatureObjects.JOB,
		objectId: id,
		objectNumber: jobNumber,
		cost: hasTotal ? (total ?? undefined) : undefined,
		isRequired: true,
		onSuccess: navigateBack,
	});
}
