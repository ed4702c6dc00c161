import type { MessageDescriptor } from "react-intl";

const id = "features.Referrals.components.RedeemCode";

export const messages = {
	redeemACodeHeading: { id: `${id}.redeemACodeHeading`, defaultMessage: "Redeem a code" },
	preRedeemMessage: {
		id: `${id}.preRedeemMessage`,
		defaultMessage:
			"Did your friend refer you to Brisko? Enter their referral code and we will send you both a reward!",
	},
	postRedeemMessage: {
		id: `${id}.postRedeemMessage`,
		defaultMessage: "You redeemed {referredByCode}. Use your code to invite friends!",
	},
	redeemACodeButtonLabel: {
		id: `${id}.redeemACodeButtonLabel`,
		defaultMessage: "Redeem a Code",
	},
} satisfies Record<string, MessageDescriptor>;
