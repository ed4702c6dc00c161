import { useContext } from "react";
import { createFormWizardContext } from "@/components/FormWizard";

/** The PIN isn't included: only its own fields hold it. */
interface ActivationData {
	cardLast4: string;
	/** The id of the card with these digits. */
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
