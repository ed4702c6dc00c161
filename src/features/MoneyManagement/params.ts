import type { MoneyHomeTabScreenName } from "./views/MoneyHome/tabs";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		MoneyManagement: { tabScreen?: MoneyHomeTabScreenName } | undefined;
		MoneyManagementTransactionReceipt: { transactionId: string };
		MoneyManagementCardDetails: { cardId: string };
		/** Who gets the card, if somebody was chosen already. */
		MoneyManagementIssueCard: { userId?: string } | undefined;
		MoneyManagementSpendingCategoriesSelection: {
			record?: string;
			blockedCategoryKeys?: string[];
			/** The screen waits for it before it closes, and stays when it fails. `before`: as it was opened. */
			setBlockedCategoryKeys: (keys: string[], before: string[]) => Promise<void>;
		};
		/** The processor's page, and the addresses that it opens at its end and when it has expired. */
		MoneyManagementStripeHostedWebview: { url: string; returnUrl: string; refreshUrl: string };
		MoneyManagementWebview: { url: string; pageTitle?: string };
	}
}
