import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.SignUpEntry";

export const messages = {
	pageTitle: { id: `${id}.pageTitle`, defaultMessage: "Money" },
	networkErrorHeader: { id: `${id}.networkErrorHeader`, defaultMessage: "Network unavailable" },
	networkErrorMessage: {
		id: `${id}.networkErrorMessage`,
		defaultMessage: "Check your internet connection and try again",
	},
	errorHeader: { id: `${id}.errorHeader`, defaultMessage: "Something went wrong" },
	errorMessage: { id: `${id}.errorMessage`, defaultMessage: "Please try again later" },
	dismissLabel: { id: `${id}.dismissLabel`, defaultMessage: "Dismiss" },
	tryAgainLabel: { id: `${id}.tryAgainLabel`, defaultMessage: "Try again" },
	signUpNowButtonLabel: {
		id: `${id}.components.FirstTimeSignUp.signUpNowButtonLabel`,
		defaultMessage: "Apply Now",
	},
	mainHeading: {
		id: `${id}.components.FirstTimeSignUp.mainHeading`,
		defaultMessage: "Open a Brisko Money account",
	},
	subHeading: {
		id: `${id}.components.FirstTimeSignUp.subHeading`,
		defaultMessage:
			"Use your payouts to purchase the things you need to keep your business moving. ",
	},
	link: { id: `${id}.components.FirstTimeSignUp.link`, defaultMessage: "Learn More" },
	noMonthlyFeeTitle: {
		id: `${id}.components.FirstTimeSignUp.noMonthlyFeeTitle`,
		defaultMessage: "No monthly fees or minimums",
	},
	noMonthlyFeeInfo: {
		id: `${id}.components.FirstTimeSignUp.noMonthlyFeeInfo`,
		defaultMessage: "Open a no-monthly-fee, zero-minimums, business account in minutes",
	},
	fasterFundsTitle: {
		id: `${id}.components.FirstTimeSignUp.fasterFundsTitle`,
		defaultMessage: "Faster access to funds",
	},
	fasterFundsTitleInfo: {
		id: `${id}.components.FirstTimeSignUp.fasterFundsTitleInfo`,
		defaultMessage: "Receive your Brisko Payments payouts in as little as one hour",
	},
	cashCardTitle: {
		id: `${id}.components.FirstTimeSignUp.cashCardTitle`,
		defaultMessage: "Physical spend cards",
	},
	cashCardInfo: {
		id: `${id}.components.FirstTimeSignUp.cashCardInfo`,
		defaultMessage: "Issue and manage team spend cards for important business purchases",
	},
	resumeSignUpHeading: {
		id: `${id}.components.ResumeSignUp.resumeSignUpHeading`,
		defaultMessage: "Finish your Brisko Money application",
	},
	resumeSignUpSubHeading: {
		id: `${id}.components.ResumeSignUp.resumeSignUpSubHeading`,
		defaultMessage:
			"You’re minutes away from fast, free, and secure access to your money. For assistance, please contact support at",
	},
	completeApplicationButtonLabel: {
		id: `${id}.components.ResumeSignUp.completeApplicationButtonLabel`,
		defaultMessage: "Complete application",
	},
} satisfies Record<string, MessageDescriptor>;
