import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	MoneyManagementCreateStripeSetupIntentMutation,
	MoneyManagementPaymentMethodsQuery,
	MoneyManagementSavePaymentMethodMutation,
	MoneyManagementSavePaymentMethodMutationVariables,
} from "./documents.generated";

export const PAYMENT_METHODS: TypedDocumentNode<MoneyManagementPaymentMethodsQuery> = gql`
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

export const CREATE_STRIPE_SETUP_INTENT: TypedDocumentNode<MoneyManagementCreateStripeSetupIntentMutation> = gql`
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

export const SAVE_PAYMENT_METHOD: TypedDocumentNode<
	MoneyManagementSavePaymentMethodMutation,
	MoneyManagementSavePaymentMethodMutationVariables
> = gql`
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
