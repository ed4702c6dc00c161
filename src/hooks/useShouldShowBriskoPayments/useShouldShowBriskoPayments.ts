import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useAccountContext } from "@/providers/Account";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useUserContext } from "@/providers/User";
import type { BriskoPaymentsAvailabilityDocument } from "./useShouldShowBriskoPayments.generated";

const BRISKO_PAYMENTS_AVAILABILITY_QUERY: BriskoPaymentsAvailabilityDocument = gql`
	query BriskoPaymentsAvailability {
		briskoPaymentsManagedAccount {
			onByDefault
			signupProgress
		}
		feature(key: "brisko_payments") {
			id
			bPayAvailable
		}
		accountFeatureFlag {
			demoBPayEnabled
		}
	}
`;

const SUPPORTED_COUNTRIES = ["Canada", "United States"];

export const useBriskoPaymentsSetupSplit = () => ({
	inBriskoPaymentsSetupSplit: useFlags().flagEnabled(FLAGS.BriskoPaymentsSetup),
});

/** Whether to offer payments to the business; undefined until the service has answered. */
export function useShouldShowBriskoPayments(): {
	shouldShowBriskoPaymentsEntryPoint: boolean | undefined;
	shouldShowBriskoPaymentsBanner: boolean;
} {
	const { accountOwner, admin } = useUserContext().user;
	const { country } = useAccountContext().account;
	const { inBriskoPaymentsSetupSplit } = useBriskoPaymentsSetupSplit();
	const isOffered = inBriskoPaymentsSetupSplit && SUPPORTED_COUNTRIES.includes(country ?? "");
	const { data } = useQuery(BRISKO_PAYMENTS_AVAILABILITY_QUERY, {
		fetchPolicy: "network-only",
		skip: !accountOwner,
	});
	const { onByDefault, signupProgress } = data?.briskoPaymentsManagedAccount ?? {};
	const canOwnerOpen =
		accountOwner && isOffered && (!onByDefault || signupProgress === "COMPLETED");
	const isAvailable =
		data && Boolean(data.feature?.bPayAvailable) && !data.accountFeatureFlag?.demoBPayEnabled;
	const showsEntryPoint = canOwnerOpen ? isAvailable : false;
	const isForAdmin = !accountOwner && admin && isOffered;
	return {
		shouldShowBriskoPaymentsEntryPoint: showsEntryPoint,
		shouldShowBriskoPaymentsBanner: Boolean(showsEntryPoint || isForAdmin),
	};
}
