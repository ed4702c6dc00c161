import { useContext } from "react";
import { createFormWizardContext } from "@/components/FormWizard";

/** The PIN is none of it: only its own fields hold it. */
interface ActivationData {
	cardLast4: string;
	/** Of the card that those digits have found. */
	cardId: string;
}

interface ActivationFailure {
	title: string;
	message: string;
}

const { FormWizardContext, FormWizardProvider } = createFormWizardContext<
	ActivationData,
	ActivationFailure
>();

export const ActivateNewCardFormWizard = FormWizardProvider;
export const useActivateNewCardWizard = () => useContext(FormWizardContext);
