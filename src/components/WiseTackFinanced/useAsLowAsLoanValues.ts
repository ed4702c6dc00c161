import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { WisetackCalculationsDocument } from "./useAsLowAsLoanValues.generated";

/** The lender's terms. They are the same for all loans, so they are loaded only once. */
export const WISETACK_CALCULATIONS: WisetackCalculationsDocument = gql`
	query WisetackCalculations {
		wisetackCalculationData {
			high {
				asLowAsFormula
				asLowAsMonths
				maximumAmountCents
				minimumAmountCents
			}
			medium {
				asLowAsFormula
				asLowAsMonths
				maximumAmountCents
				minimumAmountCents
			}
			low {
				asLowAsFormula
				asLowAsMonths
				maximumAmountCents
				minimumAmountCents
			}
		}
	}
`;

interface LoanValues {
	monthlyPaymentAmount?: number;
	termMonths?: number;
}

/** The lowest monthly payment for a loan, and its duration; both undefined if no tier covers the amount. */
export function useAsLowAsLoanValues(amount: number): LoanValues {
	const { data } = useQuery(WISETACK_CALCULATIONS);
	const tiers = data?.wisetackCalculationData;
	const cents = amount * 100;
	if (!tiers || cents < tiers.low.minimumAmountCents) return {};
	const tier = [tiers.low, tiers.medium, tiers.high].find(
		({ minimumAmountCents, maximumAmountCents }) =>
			minimumAmountCents <= cents && cents <= maximumAmountCents,
	);
	if (!tier) return {};
	return {
		monthlyPaymentAmount: amount / tier.asLowAsFormula,
		termMonths: tier.asLowAsMonths,
	};
}
