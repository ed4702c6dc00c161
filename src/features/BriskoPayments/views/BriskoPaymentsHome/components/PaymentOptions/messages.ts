const id =
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions";

export const messages = {
	paymentOptionsCardTitle: {
		id: `${id}.paymentOptionsCardTitle`,
		defaultMessage: "Payment Options",
	},
	achPaymentsSectionTitle: {
		id: `${id}.achPaymentsSectionTitle`,
		defaultMessage: "Bank payments (ACH)",
	},
	achFeeRateDetail: {
		id: `${id}.achFeeRateDetail`,
		defaultMessage: "{percent}% per payment",
	},
	cardPaymentTitle: {
		id: `${id}.cardPaymentTitle`,
		defaultMessage: "Card payments",
	},
	creditCardFeeRateDetail: {
		id: `${id}.creditCardFeeRateDetail`,
		defaultMessage: "{percent}% + \u0024{centsPerCharge} per payment",
	},
	cardReaderFeeRateDetail: {
		id: `${id}.cardReaderFeeRateDetail`,
		defaultMessage: "{percent}% + \u0024{centsPerCharge}",
	},
	cardReaderFeeRateDetailDivider: {
		id: `${id}.cardReaderFeeRateDetailDivider`,
		defaultMessage: "·",
	},
	cardReaderFeeRateDetailText: {
		id: `${id}.cardReaderFeeRateDetailText`,
		defaultMessage: "with the card reader or Tap to Pay",
	},
	tapToPayFeeRateDetailText: {
		id: `${id}.tapToPayFeeRateDetailText`,
		defaultMessage: "with Tap to Pay",
	},
	achUsageLimitsSectionTitle: {
		id: `${id}.achUsageLimitsSectionTitle`,
		defaultMessage: "Bank payment limits and usage",
	},
	creditCardUsageLimitsSectionTitle: {
		id: `${id}.creditCardUsageLimitsSectionTitle`,
		defaultMessage: "Card payment limits and usage",
	},
	amexPaymentsTitle: {
		id: `${id}.amexPaymentsTitle`,
		defaultMessage: "Accept American Express",
	},
	singleTransactionLimit: {
		id: `${id}.LimitsAndUsage.singleTransactionLimit`,
		defaultMessage: "{amount} per payment",
	},
	twentyFourHourLimit: {
		id: `${id}.LimitsAndUsage.twentyFourHourLimit`,
		defaultMessage: "{amount} in 24 hours",
	},
	weekLimit: {
		id: `${id}.LimitsAndUsage.weekLimit`,
		defaultMessage: "{amount} in 7 days",
	},
	thirtyDayLimit: {
		id: `${id}.LimitsAndUsage.thirtyDayLimit`,
		defaultMessage: "{amount} in 30 days",
	},
	amountUsed: {
		id: `${id}.LimitsAndUsage.amountUsed`,
		defaultMessage: "Used",
	},
	amountAvailable: {
		id: `${id}.LimitsAndUsage.amountAvailable`,
		defaultMessage: "Available",
	},
	sectionHeading: {
		id: `${id}.ManageACHLimits.sectionHeading`,
		defaultMessage: "Higher limits",
	},
	manageAchLimitsDescriptionAllowed: {
		id: `${id}.ManageACHLimits.manageAchLimitsDescriptionAllowed`,
		defaultMessage: "Do you expect larger bank payments? Ask us to raise your limits.",
	},
	manageAchLimitsDescriptionNotAllowed: {
		id: `${id}.ManageACHLimits.manageAchLimitsDescriptionNotAllowed`,
		defaultMessage:
			"You can't ask for higher limits yet. They grow as you take more payments with Brisko.",
	},
	requestLimitIncreaseButton: {
		id: `${id}.ManageACHLimits.requestLimitIncreaseButton`,
		defaultMessage: "Request Higher Limits",
	},
	requestLimitIncreaseSubmitSuccess: {
		id: `${id}.ManageACHLimits.requestLimitIncreaseSubmitSuccess`,
		defaultMessage: "Request for higher limits sent",
	},
	requestLimitIncreaseSubmitError: {
		id: `${id}.ManageACHLimits.requestLimitIncreaseSubmitError`,
		defaultMessage: "Your request could not be sent. Please try again.",
	},
	pendingLabel: {
		id: `${id}.ACHLimitsChangeRequest.pendingLabel`,
		defaultMessage: "Pending",
	},
	approvedLabel: {
		id: `${id}.ACHLimitsChangeRequest.approvedLabel`,
		defaultMessage: "Approved",
	},
	declinedLabel: {
		id: `${id}.ACHLimitsChangeRequest.declinedLabel`,
		defaultMessage: "Declined",
	},
	limitIncreasePending: {
		id: `${id}.ACHLimitsChangeRequest.limitIncreasePending`,
		defaultMessage: "We're looking at your request and will email you our answer.",
	},
	limitIncreaseApproved: {
		id: `${id}.ACHLimitsChangeRequest.limitIncreaseApproved`,
		defaultMessage: "Your limits were raised.",
	},
	limitIncreaseDeclined: {
		id: `${id}.ACHLimitsChangeRequest.limitIncreaseDeclined`,
		defaultMessage: "We can't raise your limits at this time.",
	},
	requestedOn: {
		id: `${id}.ACHLimitsChangeRequest.requestedOn`,
		defaultMessage: "Requested {date}",
	},
};
