import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Collecting payments is a right of its own, given to each person by himself. */
export const usePaymentCollectionPermissionSplit = () => ({
	isPaymentCollectionPermissionFlagEnabled: useFlags().flagEnabled(
		FLAGS.PaymentCollectionPermission,
	),
});
