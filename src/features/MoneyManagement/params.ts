import type { MoneyHomeTabScreenName } from "./views/MoneyHome/tabs";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		MoneyManagement: { tabScreen?: MoneyHomeTabScreenName } | undefined;
		MoneyManagementTransactionReceipt: { transactionId: string };
		MoneyManagementCardDetails: { cardId: string };
		/** The user who gets the card, if already chosen. */
		MoneyManagementIssueCard: { userId?: string } | undefined;
		MoneyManagementSpendingCategoriesSelection: {
			record?: string;
			blockedCategoryKeys?: string[];
			/** The screen closes when this resolves, and stays when it rejects. `previousKeys`: when it opened. */
			setBlockedCategoryKeys: (keys: string[], previousKeys: string[]) => Promise<void>;
		};
		/** The processor's page, and the URLs that it opens when it is completed or has expired. */
		MoneyManagementStripeHostedWebview: { url: string; returnUrl: string; refreshUrl: string };
		MoneyManagementWebview: { url: string; pageTitle?: string };
	}
}
