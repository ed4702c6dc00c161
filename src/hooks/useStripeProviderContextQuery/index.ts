export {
	STRIPE_PROVIDER_CONTEXT_QUERY,
	useStripeProviderContextQuery,
} from "./useStripeProviderContextQuery";
