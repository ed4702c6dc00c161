import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Collecting payments is a separate right, granted to each user. */
export const usePaymentCollectionPermissionSplit = () => ({
	isPaymentCollectionPermissionFlagEnabled: useFlags().flagEnabled(
		FLAGS.PaymentCollectionPermission,
	),
});
