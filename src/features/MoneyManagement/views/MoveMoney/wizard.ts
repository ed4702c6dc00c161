import { useContext } from "react";
import { createFormWizardContext } from "@/components/FormWizard";

export const STANDARD_OPTION = "standard";
export const EXPRESS_OPTION = "express";
export type AchSubmission = typeof STANDARD_OPTION | typeof EXPRESS_OPTION;

/** In percent of the amount, if the service gives none. */
export const DEFAULT_EXPRESS_TRANSFER_FEE_PERCENTAGE = 1;

/** The bank account that gets the money. */
export interface Destination {
	stripePaymentMethodId: string;
	bankName: string;
	accountType: string;
	last4: string;
}

export interface TransferData extends Destination {
	achSubmission: AchSubmission;
	/** The amount as the field holds it. */
	amount: number | string;
	description: string;
}

interface TransferFailure {
	title: string;
	message: string;
	/** The step that "Try Again" opens. */
	step: number;
	/** An earlier attempt has already sent the money. */
	isSentBefore?: boolean;
}

const { FormWizardContext, FormWizardProvider } = createFormWizardContext<
	TransferData,
	TransferFailure
>();

export const MoveMoneyFormWizard = FormWizardProvider;
export const useMoveMoneyWizard = () => useContext(FormWizardContext);
