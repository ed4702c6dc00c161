import { useContext } from "react";
import { createFormWizardContext } from "@/components/FormWizard";
import type { AtmWithdrawals } from "../../components/ATMControls";

export interface ShippingValues {
	street1: string;
	street2: string;
	city: string;
	province: string;
	postalCode: string;
	country: string;
}

export interface CardData {
	teamMemberId: string;
	firstName: string;
	lastName: string;
	/** Only if the full name doesn't fit. */
	nameOnCard: string;
	/** The start of the day in the account's time zone. */
	dateOfBirth: Date;
	phoneNumber: string;
	shippingAddress: ShippingValues;
	spendingLimit: { amount: string; interval: string };
	blockedSpendingCategoryKeys: string[];
	atmWithdrawals: AtmWithdrawals;
}

export interface CardFailure {
	title: string;
	message?: string;
}

const { FormWizardContext, FormWizardProvider } = createFormWizardContext<CardData, CardFailure>();

export const IssueCardFormWizard = FormWizardProvider;
export const useIssueCardWizard = () => useContext(FormWizardContext);
