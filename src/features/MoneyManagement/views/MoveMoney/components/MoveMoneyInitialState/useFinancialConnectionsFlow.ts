import { useApolloClient, useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise, isRefusal, sendOnce } from "@/graphql/submit";
import { STRIPE_PROVIDER_CONTEXT_QUERY } from "@/hooks/useStripeProviderContextQuery";
import { bankAccountSetup } from "@/platform/bankAccountSetup";
import type { Destination } from "../../wizard";
import { CREATE_STRIPE_SETUP_INTENT, PAYMENT_METHODS, SAVE_PAYMENT_METHOD } from "./documents";

/**
 * Links a bank account that the user selects in the processor's screens. Resolves with the account, "canceled",
 * or undefined after a failure. Rejects if the service refuses.
 */
export function useFinancialConnectionsFlow() {
	const client = useApolloClient();
	const [createIntent] = useMutation(CREATE_STRIPE_SETUP_INTENT);
	const [savePaymentMethod] = useMutation(SAVE_PAYMENT_METHOD);

	/** Doesn't use the cache, which may be older than the business's account at the processor. */
	const fetchProcessorContext = async () => {
		const { data } = await client.query({
			query: STRIPE_PROVIDER_CONTEXT_QUERY,
			fetchPolicy: "network-only",
		});
		const { publishableKey, stripeAccountId } = data?.stripeProviderContext ?? {};
		return publishableKey && stripeAccountId ? { publishableKey, stripeAccountId } : undefined;
	};
	/** If the response to the save got lost, the list shows whether the account was saved. */
	const findSavedAccount = async (stripePaymentMethodId: string) => {
		const { data } = await client.query({
			query: PAYMENT_METHODS,
			fetchPolicy: "network-only",
		});
		return data?.moneyManagementPaymentMethods?.nodes.find(
			(paymentMethod) => paymentMethod.stripePaymentMethodId === stripePaymentMethodId,
		);
	};
	const saveAccount = (stripePaymentMethodId: string) =>
		sendOnce(
			async () => {
				const variables = { input: { stripePaymentMethodId } };
				const { data } = await apolloFormSubmitPromise(() => savePaymentMethod({ variables }));
				return data.paymentMethod ?? undefined;
			},
			() => findSavedAccount(stripePaymentMethodId),
		).catch(() => undefined);

	return async (): Promise<Destination | "canceled" | undefined> => {
		const processorContext = await fetchProcessorContext();
		if (!processorContext) return undefined;
		const intent = await apolloFormSubmitPromise(createIntent).catch((error) => {
			if (isRefusal(error)) throw error;
		});
		const { clientSecret, accountHolderName: name, email } = intent?.data ?? {};
		if (!clientSecret || !name) return undefined;
		const linkResult = await bankAccountSetup.link(processorContext, clientSecret, {
			name,
			email: email ?? undefined,
		});
		if (typeof linkResult === "string") return linkResult === "canceled" ? linkResult : undefined;
		return saveAccount(linkResult.paymentMethodId);
	};
}
