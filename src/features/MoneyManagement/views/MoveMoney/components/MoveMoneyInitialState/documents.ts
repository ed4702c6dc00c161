import { gql } from "@apollo/client";
import type {
	MoneyManagementCreateStripeSetupIntentDocument,
	MoneyManagementPaymentMethodsDocument,
	MoneyManagementSavePaymentMethodDocument,
} from "./documents.generated";

export const PAYMENT_METHODS: MoneyManagementPaymentMethodsDocument = gql`
	query MoneyManagementPaymentMethods {
		moneyManagementPaymentMethods {
			nodes {
				accountType
				bankName
				id
				last4
				stripePaymentMethodId
			}
		}
	}
`;

export const CREATE_STRIPE_SETUP_INTENT: MoneyManagementCreateStripeSetupIntentDocument = gql`
	mutation MoneyManagementCreateStripeSetupIntent {
		data: moneyManagementCreateStripeSetupIntent {
			clientSecret
			email
			accountHolderName
			userErrors {
				message
				path
			}
		}
	}
`;

export const SAVE_PAYMENT_METHOD: MoneyManagementSavePaymentMethodDocument = gql`
	mutation MoneyManagementSavePaymentMethod($input: SavePaymentMethodInput!) {
		data: moneyManagementSavePaymentMethod(input: $input) {
			paymentMethod {
				accountType
				bankName
				id
				last4
				stripePaymentMethodId
			}
			userErrors {
				message
				path
			}
		}
	}
`;
