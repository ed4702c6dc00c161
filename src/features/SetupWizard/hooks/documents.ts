import { gql } from "@apollo/client";
import { ACCOUNT_WITH_SETUP_WIZARD_FRAGMENT } from "@/providers/SetupWizard";
import type { SetupWizardDocument } from "./documents.generated";

export const SETUP_WIZARD_MUTATION: SetupWizardDocument = gql`
	mutation SetupWizard($setupWizardInput: SetupWizardEditInput!) {
		data: setupWizardEdit(input: $setupWizardInput) {
			account {
				id
				...AccountWithSetupWizard
			}
			userErrors {
				message
				path
			}
		}
	}
	${ACCOUNT_WITH_SETUP_WIZARD_FRAGMENT}
`;
