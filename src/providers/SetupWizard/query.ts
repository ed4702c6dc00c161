import { gql } from "@apollo/client";
import type { SetupWizardStateDocument } from "./query.generated";

export const ACCOUNT_WITH_SETUP_WIZARD_FRAGMENT = gql`
	fragment AccountWithSetupWizard on Account {
		accountOwner {
			name {
				full
			}
		}
		industry
		name
		phone
		setupWizard {
			companySize
			completed
			heardAboutUs
			smsOptIn
			questionsAndAnswers {
				question
				answer
			}
		}
	}
`;

export const SETUP_WIZARD_STATE_QUERY: SetupWizardStateDocument = gql`
	query SetupWizardState {
		account {
			...AccountWithSetupWizard
		}
	}
	${ACCOUNT_WITH_SETUP_WIZARD_FRAGMENT}
`;
