import { useState } from "react";
import { useTapToPayConfigurationQuery } from "./useTapToPayConfigurationQuery";

interface TapToPayConfig {
	stripeAccountId?: string;
	merchantDisplayName?: string;
}

/** The business under whose name the phone connects as a reader. What the screen doesn't know is fetched. */
export function useTapToPayMerchant(knownConfig: TapToPayConfig | undefined, isTapToPay: boolean) {
	const { stripeAccountId, merchantDisplayName } = knownConfig ?? {};
	const hasConfig = Boolean(stripeAccountId && merchantDisplayName);
	const configuration = useTapToPayConfigurationQuery(hasConfig);
	const merchant = {
		managedAccountStripeId: stripeAccountId || configuration.stripeAccountId,
		merchantDisplayName: merchantDisplayName || configuration.merchantDisplayName,
	};
	// Once the name is known, loading it again doesn't restart the payment.
	const [isMerchantReady, setIsMerchantReady] = useState(!isTapToPay);
	if (!isMerchantReady && !configuration.loading) setIsMerchantReady(true);
	return { merchant, isMerchantReady };
}
