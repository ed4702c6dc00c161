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

const COUNTRIES = ["Canada", "United States"];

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
	const isOffered = inBriskoPaymentsSetupSplit && COUNTRIES.includes(country ?? "");
	const { data } = useQuery(BRISKO_PAYMENTS_AVAILABILITY_QUERY, {
		fetchPolicy: "network-only",
		skip: !accountOwner,
	});
	const { onByDefault, signupProgress } = data?.briskoPaymentsManagedAccount ?? {};
	const isOpen = accountOwner && isOffered && (!onByDefault || signupProgress === "COMPLETED");
	const isAvailable = data && Boolean(data.feature?.bPayAvailable);
	const entryPoint = isOpen ? isAvailable && !data?.accountFeatureFlag?.demoBPayEnabled : false;
	return {
		shouldShowBriskoPaymentsEntryPoint: entryPoint,
		shouldShowBriskoPaymentsBanner:
			entryPoint === true || Boolean(!accountOwner && admin && isOffered),
	};
}
