/*
 * English texts and ids for the card status banners and for the support email that the locked one
 * offers.
 */
import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.CardDetails.components.CardStatusBannerMessage";

/**
 * emailSubjectLine is percent-encoded, unlike its neighbours, because it is inserted into a mailto
 * link without further encoding; a raw & or # in it would cut the subject short.
 */
export const messages = {
	activateCardBanner: {
		id: `${id}.activateCardBanner`,
		defaultMessage:
			"This card requires activation before it can be used for online and in-store purchases.",
	},
	lockedCardBanner: {
		id: `${id}.lockedCardBanner`,
		defaultMessage: "This card has been locked by Brisko. For assistance, please contact support.",
	},
	contactSupport: { id: `${id}.contactSupport`, defaultMessage: "Contact support" },
	processingBannerCopy: {
		id: `${id}.processingBannerCopy`,
		defaultMessage:
			"We are processing this new card. You will be updated with an estimated arrival once it ships.",
	},
	emailSubjectLine: {
		id: `${id}.emailSubjectLine`,
		defaultMessage: "Support%20needed:%20Brisko%20Money%20card%20locked",
	},
} satisfies Record<string, MessageDescriptor>;
